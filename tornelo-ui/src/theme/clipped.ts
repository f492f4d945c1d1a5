import { Platform } from 'react-native';

/** Hides overflow. Browsers get "clip": they scroll a "hidden" box to a child that takes the focus. */
export const clipped = { overflow: (Platform.OS === 'web' ? 'clip' : 'hidden') as 'hidden' };
