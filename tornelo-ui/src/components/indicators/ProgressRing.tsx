import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { clamp } from '../../clamp';
import { hexColor } from '../../theme/colors';
import { nativeDriver, useAnimatedValue } from '../../theme/motion';
import type { Color } from '../../theme/text';

interface ProgressRingProps {
  /** 0 to 100. */
  percent: number;
  size: number;
  thickness: number;
  color?: Color;
  trackColor?: Color;
  /** Shown in the ring's middle. */
  children?: ReactNode;
}

const DURATION = 2000;
const decelerate = Easing.out(Easing.ease);

/** A ring that fills clockwise. Each half of it is a half ring that turns into view behind the middle line. */
export const ProgressRing = ({
  percent,
  size,
  thickness,
  color = 'primary500',
  trackColor = 'gray100',
  children,
}: ProgressRingProps) => {
  const filled = clamp(percent, 0, 100);
  const middle = size / 2;
  const ring = { width: size, height: size, borderRadius: middle, borderWidth: thickness };
  const half = { width: middle, height: size };
  const shown = useAnimatedValue(filled);
  const aim = useRef(filled);
  useEffect(() => {
    // In a browser even an animation that goes nowhere redraws the ring on every frame.
    if (aim.current === filled) return;
    aim.current = filled;
    Animated.timing(shown, {
      toValue: filled,
      duration: DURATION,
      easing: decelerate,
      isInteraction: false,
      ...nativeDriver,
    }).start();
  }, [filled]);

  const drawHalf = (side: 'left' | 'right') => {
    const isLeft = side === 'left';
    // At rest the half ring lies on the other side, where its clip hides it.
    const place = isLeft ? { left: middle } : { left: -middle };
    const rotate = shown.interpolate({
      inputRange: isLeft ? [50, 100] : [0, 50],
      outputRange: ['0deg', '180deg'],
      extrapolate: 'clamp',
    });
    return (
      <View style={[styles.half, half, { left: isLeft ? 0 : middle }]}>
        <Animated.View
          style={[
            styles.half,
            half,
            place,
            { transformOrigin: isLeft ? 'left center' : 'right center', transform: [{ rotate }] },
          ]}
        >
          <View style={[styles.ring, ring, { borderColor: hexColor(color), left: isLeft ? -middle : 0 }]} />
        </Animated.View>
      </View>
    );
  };

  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled)}
      style={[styles.box, { width: size, height: size }]}
    >
      <View style={[styles.ring, ring, { borderColor: hexColor(trackColor) }]} />
      {drawHalf('right')}
      {drawHalf('left')}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  half: { position: 'absolute', top: 0, overflow: 'hidden' },
  ring: { position: 'absolute', top: 0 },
});
