/** How many screens before its end a list asks for its next page: once its last row shows, it would look finished. */
export const screensAhead: number = 0.15;
