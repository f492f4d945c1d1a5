import { type ColorName, colors } from '@tornelo/tornelo-ui';
import { type DimensionValue, StyleSheet, View, type ViewStyle } from 'react-native';

type Patch = [color: ColorName, left: DimensionValue, top: DimensionValue, size: Partial<ViewStyle>];

const street = (width: number, turn: number): Partial<ViewStyle> => ({
  width: '160%',
  height: width,
  transform: [{ rotate: `${turn}deg` }],
});
const park = (width: DimensionValue, height: DimensionValue, borderRadius = 24): Partial<ViewStyle> => ({
  width,
  height,
  borderRadius,
  transform: [{ rotate: '-18deg' }],
});

/** In painting order. */
const patches: Patch[] = [
  ['success100', '58%', '8%', park('34%', '22%')],
  ['success100', '-6%', '66%', park('30%', '26%')],
  ['success100', '26%', '30%', park('14%', '9%', 12)],
  ['primary100', '-30%', '54%', street(34, -34)],
  ['white', '-30%', '12%', street(5, -18)],
  ['white', '-30%', '34%', street(5, -18)],
  ['white', '-30%', '80%', street(5, -18)],
  ['white', '-30%', '94%', street(5, -18)],
  ['white', '-62%', '40%', street(5, 72)],
  ['white', '-40%', '40%', street(5, 72)],
  ['white', '8%', '60%', street(5, 72)],
  ['white', '-30%', '56%', street(11, -18)],
  ['white', '-16%', '50%', street(11, 72)],
];

/** An imaginary town, shown while the real map loads or when it can't. */
export const MapGround = () => (
  <View aria-hidden style={styles.ground}>
    {patches.map(([color, left, top, size]) => (
      <View key={`${color}${left}${top}`} style={[styles.patch, { backgroundColor: colors[color], left, top }, size]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: colors.brown50 },
  patch: { position: 'absolute' },
});
