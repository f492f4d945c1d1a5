import { type ReactNode, useEffect } from 'react';
import { Animated } from 'react-native';
import { nativeDriver, useAnimatedValue } from '../../theme/motion';
import { normalizePx } from '../../theme/screen';

interface AnimatedFlowContainerProps {
  children?: ReactNode;
  /** Enters from the left. */
  reverse?: boolean;
}

/** Content that enters with a short fade and slide. */
export const AnimatedFlowContainer = ({ children, reverse = false }: AnimatedFlowContainerProps) => {
  const opacity = useAnimatedValue(0.6);
  const translateX = useAnimatedValue(normalizePx(reverse ? -50 : 50));

  useEffect(() => {
    Animated.parallel([
      Animated.spring(opacity, { toValue: 1, ...nativeDriver }),
      Animated.spring(translateX, { toValue: 0, ...nativeDriver }),
    ]).start();
  }, [opacity, translateX]);

  return <Animated.View style={{ flex: 1, opacity, transform: [{ translateX }] }}>{children}</Animated.View>;
};
