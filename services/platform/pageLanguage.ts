/** Phones know the app's language already. */
export const setPageLanguage = (_locale: string) => {};
