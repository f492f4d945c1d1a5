/** In the browser React Navigation reads the address bar. */
export const startLink = undefined;
