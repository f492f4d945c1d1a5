import type { FocusEvent } from 'react-native';

/** Phones' screen readers scroll by themselves. */
export const revealFocused = (_focus: FocusEvent) => {};
