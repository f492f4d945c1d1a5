import { AccessibilityInfo } from 'react-native';

/** In milliseconds. By then a page that opens or closes has moved VoiceOver's cursor, which would silence the words. */
const CALM = 500;

/** Has a screen reader say what is only seen otherwise. The returned function takes words back that weren't said yet. */
export const say = (words: string) => {
  const timer = setTimeout(AccessibilityInfo.announceForAccessibilityWithOptions, CALM, words, { queue: true });
  return () => clearTimeout(timer);
};
