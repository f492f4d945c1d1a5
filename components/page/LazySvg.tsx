import { colors } from '@tornelo/tornelo-ui';
import { type ComponentType, useDeferredValue } from 'react';
import { View } from 'react-native';

interface Size {
  width: number;
  height: number;
}

/** Defers a heavy drawing until its screen has come in; a grey box keeps its place meanwhile. */
export const LazySvg = ({ Svg, ...size }: Size & { Svg: ComponentType<Size> }) =>
  useDeferredValue(true, false) ? <Svg {...size} /> : <View style={[size, { backgroundColor: colors.gray50 }]} />;
