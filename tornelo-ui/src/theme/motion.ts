import { useState } from 'react';
import { Animated, Platform } from 'react-native';

/** For animations of `transform` and `opacity`. Browsers have no native animations and warn when asked for them. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };
/** For animations of anything else: colours, sizes, shadows. */
export const scriptDriver = { useNativeDriver: false };

export const useAnimatedValue = (start: number) => useState(() => new Animated.Value(start))[0];
