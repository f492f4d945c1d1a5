/** expo-localization is avoided here: it also computes calendars and currencies, which slows the start. */
export const languageTag = () => navigator.language;
