/**
 * A trackpad's pinch and sideways swipe come as turns of the wheel, and the list would stop them all. A slanted swipe stays
 * with the list: the browser would scroll it the wrong way.
 */
const leaveToBrowser = (turn: WheelEvent) => {
  const isForBrowser = turn.ctrlKey || Math.abs(turn.deltaX) > 2 * Math.abs(turn.deltaY);
  if (isForBrowser && (turn.target as Element).closest('[aria-owns]')) turn.stopPropagation();
};
globalThis.addEventListener?.('wheel', leaveToBrowser, { capture: true, passive: true });

export const invertedListProps = (rowIds: string[]): object => ({
  tabIndex: 0,
  // The bottom row comes first in the document; a screen reader is given the rows from the top.
  role: 'group',
  'aria-owns': [...rowIds].reverse().join(' '),
});
