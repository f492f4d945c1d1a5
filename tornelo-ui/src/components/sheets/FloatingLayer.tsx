import { StyleSheet, View } from 'react-native';
import type { FloatingLayerProps } from './floatingLayerProps';

/** Android keeps open sheets above the layer. */
export const floatsOverSheets: boolean = false;

/** Lies above everything but lets presses through to what it leaves free. */
export const FloatingLayer = ({ children }: FloatingLayerProps) => <View style={styles.layer}>{children}</View>;

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 999, pointerEvents: 'box-none' } });
