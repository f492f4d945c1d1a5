import { nativeDriver, useAnimatedValue } from '@tornelo/tornelo-ui';
import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

const DURATION = 400;

interface PopProps {
  /** The scale that it grows from. */
  from: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Appears and springs to its size. */
export const Pop = ({ from, delay = 0, style, children }: PopProps) => {
  const opacity = useAnimatedValue(0);
  const scale = useAnimatedValue(from);
  useEffect(() => {
    const timing = { toValue: 1, delay, duration: DURATION, ...nativeDriver };
    const animation = Animated.parallel([
      Animated.timing(opacity, timing),
      Animated.timing(scale, { ...timing, easing: Easing.elastic(3) }),
    ]);
    animation.start();
    return () => animation.stop();
  }, []);
  return <Animated.View style={[style, { opacity, transform: [{ scale }] }]}>{children}</Animated.View>;
};
