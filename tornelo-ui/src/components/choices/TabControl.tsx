import { useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '../../theme/colors';
import { nativeDriver, useAnimatedValue } from '../../theme/motion';
import { innerOutline } from '../../theme/outline';
import { normalizePx } from '../../theme/screen';
import { Body16 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { Pressable } from '../buttons/Pressable';
import { Icon, type IconName } from '../icons/Icon';
import { SidewaysRow } from '../pages/SidewaysRow';
import type { SegmentedControlProps } from './SegmentedControl';

export interface TabControlProps extends Omit<SegmentedControlProps, 'values'> {
  values: { title: string; icon?: IconName }[];
}

/** A scrolling row of titles; a line springs under the chosen one. */
export const TabControl = ({
  ref,
  values,
  onChange,
  onAnimationComplete,
  defaultIndex = 0,
  containerStyle,
}: TabControlProps) => {
  const [current, setCurrent] = useState(defaultIndex);
  const places = useRef<{ centre: number; width: number }[]>([]);
  const centre = useAnimatedValue(0);
  const width = useAnimatedValue(0);

  const navigateToIndex = (index = 0) => {
    const place = places.current[index];
    if (!place) return;
    onChange(index);
    setCurrent(index);
    const spring = { bounciness: 0, ...nativeDriver };
    Animated.parallel([
      Animated.spring(centre, { toValue: place.centre, ...spring }),
      Animated.spring(width, { toValue: place.width, ...spring }),
    ]).start(({ finished }) => finished && onAnimationComplete?.(index));
  };
  useImperativeHandle(ref, () => ({ navigateToIndex }));

  return (
    <View style={styles.box}>
      <View style={styles.separator} />
      <SidewaysRow style={styles.scroller} contentContainerStyle={[styles.row, containerStyle]}>
        <View role="tablist" style={styles.tabs}>
          {values.map(({ title, icon }, index) => {
            const color = index === current ? 'primary500' : 'gray900';
            return (
              <View
                key={title}
                onLayout={({ nativeEvent: { layout } }) => {
                  places.current[index] = { centre: layout.x + layout.width / 2, width: layout.width };
                  if (index !== current) return;
                  centre.setValue(layout.x + layout.width / 2);
                  width.setValue(layout.width);
                }}
              >
                <Pressable
                  role="tab"
                  aria-selected={index === current}
                  onPress={() => navigateToIndex(index)}
                  containerStyle={[styles.tab, innerOutline]}
                >
                  {icon && <Icon name={icon} size="medium" color={color} position="start" />}
                  <Body16 fontWeight="semibold" color={color}>
                    {title}
                  </Body16>
                </Pressable>
              </View>
            );
          })}
          <Animated.View style={[styles.line, { transform: [{ translateX: centre }, { scaleX: width }] }]} />
        </View>
      </SidewaysRow>
    </View>
  );
};

const LINE = 2;
const bottomLine = { position: 'absolute', bottom: 0, left: 0, height: LINE, pointerEvents: 'none' } as const;

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', height: normalizePx(44) },
  separator: { ...bottomLine, right: 0, backgroundColor: colors.gray100 },
  scroller: { flex: 1 },
  row: { minWidth: '100%' },
  tabs: { flexDirection: 'row' },
  tab: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.m },
  // One point wide and scaled, so that the native driver can animate it.
  line: { ...bottomLine, width: 1, marginLeft: -0.5, backgroundColor: colors.primary500 },
});
