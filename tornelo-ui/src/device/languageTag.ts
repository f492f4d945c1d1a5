import { getLocales } from 'expo-localization';

/** The language and region that the phone is set to. */
export const languageTag = () => getLocales()[0]?.languageTag ?? '';
