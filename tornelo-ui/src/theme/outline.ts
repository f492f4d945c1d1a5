/*
 * What the keyboard's focus draws around a control in a browser.
 * Put these beside a style sheet, not in it: as a class they would lose to the page's own outline.
 */

/** For what reaches the window's edges, which would cut an outer line. */
export const innerOutline = { outlineOffset: -2 };

/** For a field whose frame shows the focus. */
export const noOutline = { outlineWidth: 0, boxShadow: 'none' };
