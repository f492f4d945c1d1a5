import { colors, nativeDriver, normalizePx, useAnimatedValue } from '@tornelo/tornelo-ui';
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

const SIZE = normalizePx(48);
const DOT = SIZE / 5;
const LOOP = 1200;
const dots = [colors.primary500, colors.primary400, colors.primary300];

/** Three dots that jump one after the other, for waits that fill a page. */
export const LoadingAnimation = () => {
  const time = useAnimatedValue(0);
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(time, { toValue: 1, duration: LOOP, easing: Easing.linear, ...nativeDriver }),
    );
    loop.start();
    return () => loop.stop();
  }, [time]);

  return (
    <View role="progressbar" style={styles.row}>
      {dots.map((backgroundColor, index) => {
        const start = 0.1 + index * 0.15;
        const translateY = time.interpolate({
          inputRange: [0, start, start + 0.15, start + 0.3, 1],
          outputRange: [0, 0, -DOT * 1.5, 0, 0],
        });
        return (
          <Animated.View key={backgroundColor} style={[styles.dot, { backgroundColor, transform: [{ translateY }] }]} />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { width: SIZE, height: SIZE, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
});
