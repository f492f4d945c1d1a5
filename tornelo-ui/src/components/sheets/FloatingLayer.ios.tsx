import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

export const FloatingLayer = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay>
    <View style={styles.layer}>{children}</View>
  </FullWindowOverlay>
);

const styles = StyleSheet.create({ layer: { flex: 1, pointerEvents: 'box-none' } });
