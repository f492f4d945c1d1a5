/** The Tab key scrolls no further than to the last row, and then leaves the list: the next page has to be there before. */
export const screensAhead: number = 1;
