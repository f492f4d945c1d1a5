import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import type { FloatingLayerProps } from './floatingLayerProps';

// Sheets and dialogs stand at the end of the page, with the highest order that the browser layer gives them.
const ABOVE_DIALOGS = 10_000;

export const FloatingLayer = ({ children }: FloatingLayerProps) =>
  createPortal(<View style={styles.layer}>{children}</View>, document.body);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: ABOVE_DIALOGS, pointerEvents: 'box-none' },
});
