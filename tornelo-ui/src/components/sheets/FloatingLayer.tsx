import { StyleSheet, View } from 'react-native';
import type { FloatingLayerProps } from './floatingLayerProps';

/** Lies above everything but lets presses through to what it leaves free. Android keeps open sheets above it. */
export const FloatingLayer = ({ children }: FloatingLayerProps) => <View style={styles.layer}>{children}</View>;

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 999, pointerEvents: 'box-none' } });
