/** Phones have no tab to name. */
export const showPageTitle = (_title: string) => () => {};
