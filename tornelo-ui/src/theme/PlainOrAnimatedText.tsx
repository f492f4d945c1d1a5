import type { ComponentProps } from 'react';
import { Animated, Text, type TextProps } from 'react-native';

/** A style is made of arrays and plain objects: an object of any other class is an animated value. */
const holdsAnimation = (style: unknown): boolean => {
  if (!style || typeof style !== 'object') return false;
  const isPlain = Array.isArray(style) || style.constructor === Object;
  return !isPlain || Object.values(style).some(holdsAnimation);
};

/** `Animated.Text` takes far longer to draw than `Text`, and few texts are animated. */
export const PlainOrAnimatedText = (props: ComponentProps<typeof Animated.Text>) =>
  holdsAnimation(props.style) ? <Animated.Text {...props} /> : <Text {...(props as TextProps)} />;
