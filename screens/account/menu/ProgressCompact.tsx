import { Caption, type ColorName, colors, normalizePx, Progress, spacing } from '@tornelo/tornelo-ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ProgressCompactProps {
  /** 0 to 100. */
  percent: number;
  leftCaption: string;
  color?: ColorName;
  defaultBackgroundColor?: ColorName;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A small progress bar beside its figure. */
export const ProgressCompact = ({
  percent,
  leftCaption,
  color = 'primary500',
  defaultBackgroundColor = 'gray50',
  containerStyle,
}: ProgressCompactProps) => (
  <View style={styles.row}>
    <Caption fontWeight="medium" color={color}>
      {leftCaption}
    </Caption>
    {/* Hidden from screen readers, which read the percentage already. */}
    <View aria-hidden>
      <Progress
        percent={percent}
        width={normalizePx(40)}
        color={color}
        containerStyle={[{ backgroundColor: colors[defaultBackgroundColor] }, containerStyle]}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, marginHorizontal: spacing.s },
});
