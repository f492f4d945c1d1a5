import { StyleSheet, View } from 'react-native';
import { screen } from '../../theme/screen';
import { Body16, type Color, H1 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { useWindow } from '../../theme/useWindow';
import { RoundButton } from '../buttons/RoundButton';
import { Progress } from '../flows/Progress';
import type { IconName } from '../icons/Icon';

export interface LargeHeaderFlowProps {
  title?: string;
  subtitle?: string;
  goBack?: () => void;
  close?: () => void;
  rightIcon?: IconName;
  rightIconColor?: Color;
  onRightIconPress?: () => void;
  showStepper?: boolean;
  /** 0 to 100. */
  stepPercent?: number;
}

export const LargeHeaderFlow = ({
  title,
  subtitle,
  goBack,
  close,
  rightIcon,
  rightIconColor = 'body',
  onRightIconPress,
  showStepper = false,
  stepPercent = 0,
}: LargeHeaderFlowProps) => {
  const { width } = useWindow();
  return (
    <View style={styles.header}>
      <View style={styles.buttons}>
        <RoundButton size="header" icon="arrow-left" onPress={goBack} />
        <View style={styles.right}>
          {rightIcon && (
            <RoundButton size="header" icon={rightIcon} iconColor={rightIconColor} onPress={onRightIconPress} />
          )}
          <RoundButton size="header" icon="times" onPress={close} />
        </View>
      </View>
      <View style={styles.texts}>
        <H1 role="heading">{title}</H1>
        {subtitle ? <Body16 color="muted">{subtitle}</Body16> : null}
      </View>
      {showStepper && <Progress percent={stepPercent} width={width - 2 * spacing.m} containerStyle={styles.steps} />}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { alignSelf: 'stretch', paddingTop: screen.statusBarHeight + spacing.xs },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: spacing.s },
  right: { flexDirection: 'row', gap: spacing.xs },
  texts: { padding: spacing.m },
  steps: { alignSelf: 'center' },
});
