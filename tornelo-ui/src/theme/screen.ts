import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** On a wide browser window the app is a phone-sized column in the middle. */
const MAX_WEB_WIDTH = 480;
const REFERENCE_WIDTH = 390;

const { width, height } = Dimensions.get('window');
const insets = initialWindowMetrics?.insets;

/** The app's own window, read once. */
export const screen = {
  width: Platform.OS === 'web' ? Math.min(width, MAX_WEB_WIDTH) : width,
  height,
  statusBarHeight: insets?.top ?? 0,
  hasNotch: Platform.OS === 'ios' && (insets?.bottom ?? 0) > 0,
};

// Small and large phones differ by a tenth at most, so that texts stay readable and lines keep their length.
const scale = Math.min(Math.max(screen.width / REFERENCE_WIDTH, 0.9), 1.1);

/** Design pixels to points of this screen. */
export const normalizePx = (designPixels: number) => designPixels * scale;
/** The same for type and what holds it. */
export const normalize = normalizePx;
