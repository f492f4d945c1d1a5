import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { hexColor } from '../theme/colors';
import type { Color } from '../theme/text';

interface ProgressRingProps {
  /** 0 to 100. */
  percent: number;
  size: number;
  thickness: number;
  color?: Color;
  trackColor?: Color;
  /** Stands in the ring's middle. */
  children?: ReactNode;
}

/** A ring that fills clockwise. Each half of it is a half ring that turns into view behind the middle line. */
export const ProgressRing = ({
  percent,
  size,
  thickness,
  color = 'primary500',
  trackColor = 'gray100',
  children,
}: ProgressRingProps) => {
  const filled = Math.min(Math.max(percent, 0), 100);
  const middle = size / 2;
  const ring = { width: size, height: size, borderRadius: middle, borderWidth: thickness };
  const half = { width: middle, height: size };

  const drawHalf = (side: 'left' | 'right', share: number) => {
    const isLeft = side === 'left';
    // At rest the half ring lies on the other side, where its clip hides it.
    const place = isLeft ? { left: middle } : { left: -middle };
    return (
      <View style={[styles.half, half, { left: isLeft ? 0 : middle }]}>
        <View
          style={[
            styles.half,
            half,
            place,
            { transformOrigin: isLeft ? 'left center' : 'right center', transform: [{ rotate: `${share * 3.6}deg` }] },
          ]}
        >
          <View style={[styles.ring, ring, { borderColor: hexColor(color), left: isLeft ? -middle : 0 }]} />
        </View>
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
      {drawHalf('right', Math.min(filled, 50))}
      {drawHalf('left', Math.max(filled - 50, 0))}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  half: { position: 'absolute', top: 0, overflow: 'hidden' },
  ring: { position: 'absolute', top: 0 },
});
