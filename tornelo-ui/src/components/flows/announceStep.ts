import { AccessibilityInfo } from 'react-native';

/** Tells a screen reader that another step is shown. */
export const announceStep = (name: string, _step: unknown) => AccessibilityInfo.announceForAccessibility(name);
