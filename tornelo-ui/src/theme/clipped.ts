import { Platform } from 'react-native';

/** Hides what stands out. Browsers would scroll a "hidden" box to whatever takes the focus outside it. */
export const clipped = { overflow: (Platform.OS === 'web' ? 'clip' : 'hidden') as 'hidden' };
