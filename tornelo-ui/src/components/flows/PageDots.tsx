import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '../../theme/colors';
import { spacing } from '../../theme/theme';

export interface PageDotsProps {
  count: number;
  /** Page from 0, or the animated place between two pages. */
  position: number | Animated.Value | Animated.AnimatedDivision<number>;
}

const DOT = 8;
const pitch = DOT + spacing.s;

/** Shows which page of a pager is current: a bar that covers two of the dots. */
export const PageDots = ({ count, position }: PageDotsProps) => (
  <View aria-hidden style={styles.dots}>
    {Array.from({ length: count + 1 }, (_, dot) => (
      <View key={dot} style={styles.dot} />
    ))}
    <Animated.View style={[styles.bar, { transform: [{ translateX: Animated.multiply(position, pitch) }] }]} />
  </View>
);

const styles = StyleSheet.create({
  dots: { alignSelf: 'center', flexDirection: 'row', gap: spacing.s },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: colors.borderLightGrey },
  bar: {
    position: 'absolute',
    left: 0,
    width: spacing.s + 2 * DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: colors.primary500,
  },
});
