import { H4, normalizePx, ProBadge, spacing } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface JobberNameProps extends Omit<ComponentProps<typeof H4>, 'children'> {
  firstName?: string;
  isPro?: boolean;
  Size?: typeof H4;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A first name on one line, and after it a professional's badge. */
export const JobberName = ({ firstName, isPro, Size = H4, style, containerStyle, ...text }: JobberNameProps) => (
  <View style={[styles.row, containerStyle]}>
    <Size numberOfLines={1} {...text} style={[styles.name, style]}>
      {firstName}
    </Size>
    {isPro && <ProBadge width={normalizePx(32)} height={normalizePx(18)} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexShrink: 1, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  name: { flexShrink: 1 },
});
