import { screen } from '@tornelo/tornelo-ui';
import type { NativeScrollEvent } from 'react-native';

const NEAR_END = 20;

/** Whether a list has been scrolled to its end, so that its next page is due. */
export const isCloseToBottom = ({
  layoutMeasurement,
  contentOffset,
  contentSize,
}: Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>) =>
  contentSize.height > 0 && layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_END;

/** How far a form stays from the keyboard that lifts it. */
export const getKeyboardVerticalOffset = () => (screen.hasNotch ? -5 : 0);
