import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Holds the options still while a payment is under way, for fingers, keyboards and screen readers alike: what shows is
 * what is being paid.
 */
export const WhilePaying = ({ isPaying, children }: { isPaying: boolean; children: ReactNode }) => (
  <View aria-hidden={isPaying} {...{ inert: isPaying }} style={isPaying && styles.held}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  held: { pointerEvents: 'none', opacity: 0.6 },
});
