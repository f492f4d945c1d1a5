import { Children, type ComponentProps, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { PlainOrAnimatedText } from './PlainOrAnimatedText';

/** Said by a screen reader whenever it changes, and an alert also when it comes. */
export const LiveText = (props: ComponentProps<typeof PlainOrAnimatedText>) => {
  const { role, children, 'aria-live': live = 'assertive' } = props;
  const isAlert = role === 'alert';
  const words = Children.toArray(children as string)
    .filter((piece) => typeof piece !== 'object')
    .join('');
  const said = useRef(isAlert ? '' : words);
  useEffect(() => {
    // iOS has no live regions. Several fields may be at fault: each waits for the one before.
    if (Platform.OS === 'ios' && words && said.current !== words)
      AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: isAlert });
    said.current = words;
  }, [words, isAlert]);

  // React Native translates `aria-live` for a `View` only, and `alert` for nothing.
  const region = Platform.OS === 'android' && { accessibilityLiveRegion: live === 'off' ? ('none' as const) : live };
  return <PlainOrAnimatedText {...props} {...region} />;
};
