import { spacing } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Keeps examples off the window's edges, one below the other or side by side. */
export const Box = ({ row = false, children }: { row?: boolean; children: ReactNode }) => (
  <View style={[styles.box, row && styles.row]}>{children}</View>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: spacing.m, gap: spacing.sm },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
