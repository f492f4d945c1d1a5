import { AccessibilityInfo } from 'react-native';

/** In milliseconds. By then a page that opens or closes has moved VoiceOver's cursor, which would silence the words. */
const CALM = 500;

/** Has a screen reader say what is only seen otherwise. */
export const say = (words: string) => {
  setTimeout(AccessibilityInfo.announceForAccessibilityWithOptions, CALM, words, { queue: true });
};
