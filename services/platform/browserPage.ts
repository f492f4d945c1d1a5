/** Phones know the app's language already. */
export const setPageLanguage = (_locale: string) => {};

/** Phones have no tab to name. */
export const showPageTitle = (_title: string) => () => {};
