import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { normalizePx, screen } from '../../theme/screen';
import { H1, H2 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { useWindow } from '../../theme/useWindow';
import { RoundButton } from '../buttons/RoundButton';
import { Progress } from '../flows/Progress';
import { drawSlot, type Slot } from '../slot';

type AnimatedStyle = Animated.WithAnimatedValue<StyleProp<ViewStyle>>;

export interface FlowHeaderProps {
  /** 0 to 100. */
  percent: number;
  /** The percentage of the screen before: the bar goes on from there. */
  lastPercent?: number;
  goBack?: () => void;
  close?: () => void;
  RightComponent?: Slot;
  title?: string;
  containerStyle?: AnimatedStyle;
}

const SIDE = 2 * normalizePx(38);

/** The header of a flow of several steps. */
const Flow = ({ percent, lastPercent, goBack, close, RightComponent, title, containerStyle }: FlowHeaderProps) => {
  const { width } = useWindow();
  return (
    <Animated.View style={[styles.flow, containerStyle]}>
      <View style={styles.bar}>
        <View style={styles.side}>
          <RoundButton size="header" icon="arrow-left" onPress={goBack} />
        </View>
        <Progress percent={percent} lastPercent={lastPercent} width={width - 2 * SIDE - 2 * spacing.m} />
        <View style={[styles.side, styles.right]}>
          {drawSlot(RightComponent)}
          {close && <RoundButton size="header" icon="times" onPress={close} />}
        </View>
      </View>
      {title && (
        <H2 role="heading" style={styles.flowTitle}>
          {title}
        </H2>
      )}
    </Animated.View>
  );
};

export interface LargeNewHeaderProps {
  title?: string;
  /** Drawn in place of the title. */
  children?: ReactNode;
  RightComponent?: Slot;
  containerStyle?: AnimatedStyle;
  onLayout?: ViewProps['onLayout'];
}

/** The header of a tab's first page. */
const Large = ({ title, children, RightComponent, containerStyle, onLayout }: LargeNewHeaderProps) => (
  <Animated.View onLayout={onLayout} style={[styles.large, containerStyle]}>
    <View style={styles.largeTitle}>
      {children ?? (
        <H1 role="heading" numberOfLines={1}>
          {title}
        </H1>
      )}
    </View>
    {drawSlot(RightComponent)}
  </Animated.View>
);

export const NewHeader = { Flow, Large };

const styles = StyleSheet.create({
  flow: { width: '100%', paddingTop: screen.statusBarHeight + spacing.s },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.s,
  },
  side: { minWidth: SIDE, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  flowTitle: { paddingHorizontal: spacing.m },
  large: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: screen.statusBarHeight + spacing.m,
    paddingBottom: spacing.xs,
    paddingHorizontal: spacing.s,
  },
  largeTitle: { flex: 1, paddingHorizontal: spacing.s },
});
