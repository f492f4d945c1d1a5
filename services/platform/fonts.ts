import { loadAsync } from 'expo-font';

/** Resolves when texts can be set in these fonts, each given by its family's name. */
export const loadFonts = (fonts: Record<string, string | number>) => loadAsync(fonts);
