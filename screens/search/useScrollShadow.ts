import { nativeDriver, useAnimatedValue } from '@tornelo/tornelo-ui';
import { useRef } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

/** The opacity of a header's shadow, which shows once the list under it is scrolled. */
export const useScrollShadow = () => {
  const opacity = useAnimatedValue(0);
  const isScrolled = useRef(false);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isAway = nativeEvent.contentOffset.y > 0;
    if (isAway === isScrolled.current) return;
    isScrolled.current = isAway;
    Animated.spring(opacity, { toValue: isAway ? 1 : 0, ...nativeDriver }).start();
  };
  return { opacity, onScroll };
};
