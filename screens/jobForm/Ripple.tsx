import { colors, nativeDriver, useAnimatedValue, useWindow } from '@tornelo/tornelo-ui';
import { useEffect, useEffectEvent } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

const SMALLEST = 0.01;
const DURATION = 1500;
const LAST_DELAY = 1000;
const DELAYS = [0, 500, LAST_DELAY];

const Disc = ({ delay, onEnd }: { delay: number; onEnd?: () => void }) => {
  const diameter = useWindow().width * 1.5;
  const scale = useAnimatedValue(SMALLEST);
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const easing = Easing.out(Easing.quad);
    const growth = Animated.timing(scale, {
      toValue: 1,
      delay,
      duration: DURATION,
      easing,
      isInteraction: false,
      ...nativeDriver,
    });
    growth.start(({ finished }) => finished && end());
    return () => growth.stop();
  }, []);

  const size = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  const opacity = scale.interpolate({ inputRange: [SMALLEST, 1], outputRange: [0.4, 0] });
  return <Animated.View style={[styles.disc, size, { opacity, transform: [{ scale }] }]} />;
};

/** Three discs that spread from the middle and fade. */
export const Ripple = ({ onEnd }: { onEnd: () => void }) =>
  DELAYS.map((delay) => <Disc key={delay} delay={delay} onEnd={delay === LAST_DELAY ? onEnd : undefined} />);

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    backgroundColor: colors.primary500,
  },
});
