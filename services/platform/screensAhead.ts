/**
 * How many screens before its end a list asks for its next page. What stands below the rows is lower than that: whoever
 * sees the last row must not take the list for finished.
 */
export const screensAhead: number = 0.15;
