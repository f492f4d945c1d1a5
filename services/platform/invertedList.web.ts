import type { KeyboardEvent } from 'react';

const LINE = 40;

/** The browser's own keys would scroll a mirrored list the wrong way. */
const scrollByKey = (press: KeyboardEvent<HTMLElement>) => {
  const list = press.currentTarget;
  const page = list.clientHeight - LINE;
  const upwards: Record<string, number | undefined> = {
    ArrowUp: LINE,
    ArrowDown: -LINE,
    PageUp: page,
    PageDown: -page,
    Home: list.scrollHeight,
    End: -list.scrollHeight,
    // On a button inside the list, the space bar presses.
    ' ': press.target === list ? (press.shiftKey ? page : -page) : undefined,
  };
  const distance = upwards[press.key];
  if (distance === undefined) return;
  press.preventDefault();
  list.scrollTop += distance;
};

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
  onKeyDown: scrollByKey,
  // The bottom row comes first in the document; a screen reader is given the rows from the top.
  role: 'group',
  'aria-owns': [...rowIds].reverse().join(' '),
});
