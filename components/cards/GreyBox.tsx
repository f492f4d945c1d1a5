import { colors, radius, spacing } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Sets a part of a card apart. Rows bring their own margins; anything else is `padded`. */
export const GreyBox = ({ padded, children }: { padded?: boolean; children: ReactNode }) => (
  <View style={[styles.box, padded && styles.padded]}>{children}</View>
);

const styles = StyleSheet.create({
  box: { borderRadius: radius.medium, backgroundColor: colors.gray50, overflow: 'hidden' },
  padded: { padding: spacing.m },
});
