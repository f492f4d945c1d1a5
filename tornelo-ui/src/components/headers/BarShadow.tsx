import { Animated, StyleSheet } from 'react-native';
import { colors } from '../../theme/colors';

/** Lies behind a bar that stands above a list, and casts its shadow on it. */
export const BarShadow = ({ opacity }: { opacity: Animated.Value | Animated.AnimatedInterpolation<number> }) => (
  <Animated.View style={[styles.shadow, { opacity }]} />
);

const styles = StyleSheet.create({
  shadow: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.white,
    boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.1)',
  },
});
