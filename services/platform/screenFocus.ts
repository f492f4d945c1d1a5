import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones a screen reader finds a new screen by itself. */
export const useScreenFocus = (_screen: RefObject<View | null>, _isShown: boolean) => {};
