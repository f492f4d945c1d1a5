import { type Animated, Platform, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { hexColor } from '../../theme/colors';
import { PlainOrAnimatedText } from '../../theme/PlainOrAnimatedText';
import { normalizePx } from '../../theme/screen';
import type { Color } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { Loader } from '../indicators/Loader';
import { glyphs } from './glyphs';

export type IconName = keyof typeof glyphs | 'spinner';
export type IconSize = 'xlarge' | 'large' | 'medium' | 'header' | 'small' | 'xsmall';
type AnimatedColor = Animated.AnimatedInterpolation<string>;

export interface IconProps {
  name: IconName;
  size?: IconSize;
  /** Design pixels, in place of `size`. */
  customSize?: number;
  color?: Color | AnimatedColor;
  rounded?: boolean;
  roundColor?: Color;
  style?: Animated.WithAnimatedValue<StyleProp<TextStyle>>;
  /** Keeps a gap on the side of the text that the icon stands before ("start") or after ("end"). */
  position?: 'start' | 'middle' | 'end';
}

const sizes: Record<IconSize, number> = { xlarge: 24, large: 20, medium: 16, header: 16, small: 12, xsmall: 8 };
const sizeOf = (size: IconSize) => sizes[size] ?? sizes.medium;
const gaps = { start: { marginRight: spacing.xs }, middle: undefined, end: { marginLeft: spacing.xs } };

const Glyph = ({ name, size = 'small', customSize, color = 'body', style, position = 'middle' }: IconProps) => {
  if (name === 'spinner') return <Loader visible color={color as Color} />;
  // A name from the server may be missing from the font: it draws nothing.
  const glyph = glyphs[name];
  return (
    <PlainOrAnimatedText
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[
        { fontFamily: 'iconic', fontSize: normalizePx(customSize ?? sizeOf(size)) },
        gaps[position],
        style,
        { color: hexColor(color) },
      ]}
    >
      {glyph && String.fromCodePoint(glyph)}
    </PlainOrAnimatedText>
  );
};

/** A pictogram of the icon font. Screen readers skip it: its container carries the label. */
export const Icon = (props: IconProps) => {
  if (!props.rounded) return <Glyph {...props} />;
  const { size = 'small', customSize, roundColor } = props;
  const side = normalizePx(customSize ?? sizeOf(size) + normalizePx(9));
  return (
    <View
      style={{
        width: side,
        height: side,
        borderRadius: 30,
        backgroundColor: hexColor(roundColor) || 'black',
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <Glyph {...props} style={[props.style, styles.centered]} />
    </View>
  );
};

// On iOS the glyph would stand a little left of the disc's middle.
const styles = StyleSheet.create({ centered: { left: Platform.OS === 'ios' ? normalizePx(1) : 0 } });
