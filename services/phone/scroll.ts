import { screen } from '@tornelo/tornelo-ui';
import type { NativeScrollEvent } from 'react-native';

const NEAR_END = 20;

/** Whether a list has been scrolled to its end, or to within that many screens of it. */
export const isCloseToBottom = (
  {
    layoutMeasurement,
    contentOffset,
    contentSize,
  }: Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>,
  screens = 0,
) =>
  contentSize.height > 0 && layoutMeasurement.height * (1 + screens) + contentOffset.y >= contentSize.height - NEAR_END;

/** How far a form stays from the keyboard that lifts it. */
export const getKeyboardVerticalOffset = () => (screen.hasNotch ? -5 : 0);
