import { setStringAsync } from 'expo-clipboard';

/** Tells whether the text is on the clipboard now. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
