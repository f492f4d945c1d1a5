import { colors } from '@tornelo/tornelo-ui';
import { type ComponentType, useDeferredValue } from 'react';
import { View } from 'react-native';

interface Size {
  width: number;
  height: number;
}

/** A drawing that lets its screen come in first: until there is time for it, a grey box keeps its place. */
export const LazySvg = ({ Svg, ...size }: Size & { Svg: ComponentType<Size> }) =>
  useDeferredValue(true, false) ? <Svg {...size} /> : <View style={[size, { backgroundColor: colors.gray50 }]} />;
