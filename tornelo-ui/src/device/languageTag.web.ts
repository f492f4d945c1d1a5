/** The library would work out calendars and currencies too, which takes a slow phone longer than all our texts. */
export const languageTag = () => navigator.language;
