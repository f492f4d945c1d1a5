import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { normalizePx } from '../../theme/screen';

export interface CircleProps {
  /** Its colour, and at times another diameter. */
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const circle = (designPixels: number) => {
  const diameter = normalizePx(designPixels);
  const style: ViewStyle = {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    alignItems: 'center',
    justifyContent: 'center',
  };
  return ({ containerStyle, children }: CircleProps) => <View style={[style, containerStyle]}>{children}</View>;
};

/** Filled shapes that hold an icon or a short text in their middle. */
export const Shape = { Circle: { Small: circle(36), Medium: circle(48), Large: circle(64) } };
