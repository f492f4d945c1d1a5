import cerebriItalic from '@expo-google-fonts/hanken-grotesk/400Regular_Italic/HankenGrotesk_400Regular_Italic.ttf';
import cerebriMediumItalic from '@expo-google-fonts/hanken-grotesk/500Medium_Italic/HankenGrotesk_500Medium_Italic.ttf';
import { loadAsync } from 'expo-font';
import type { TextStyle } from 'react-native';

/** Phones slant no letters of the app's own fonts: words in italics need fonts that are drawn so. */
export const loadItalics = () =>
  loadAsync({ 'cerebri-italic': cerebriItalic, 'cerebri-medium-italic': cerebriMediumItalic });

export const italicStyle = (isBold: boolean): TextStyle => ({
  fontFamily: isBold ? 'cerebri-medium-italic' : 'cerebri-italic',
});
