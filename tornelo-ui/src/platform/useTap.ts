import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { FINGER, isStray, timeOf } from '../device/doubleTap';

/** When something went that had covered other controls. */
let uncoveredAt = Number.NEGATIVE_INFINITY;
const noteUncovered = () => {
  uncoveredAt = performance.now();
};

/** For screens: one that shows again brings its controls under the finger. */
export const useArrival = (isShown: boolean) => {
  useLayoutEffect(() => {
    if (isShown) noteUncovered();
  }, [isShown]);
};

/** The last finger that went down. What came after `since` is new there. */
let tap = { x: Number.NaN, y: Number.NaN, at: Number.NaN, lastAt: Number.NaN, since: Number.NaN, uncoveredAt };

/** For the app's outermost view, which hears of every finger: Android tells a disabled button nothing. */
export const noteTap = ({ nativeEvent: { pageX: x, pageY: y, timestamp } }: GestureResponderEvent) => {
  const at = timeOf(timestamp);
  const isElsewhere = Math.hypot(x - tap.x, y - tap.y) > FINGER;
  tap = { x, y, at, lastAt: tap.at, since: isElsewhere ? at : tap.since, uncoveredAt };
};

/** The keyboard's own key counts as a tap anywhere: the app doesn't know where it lies. */
export const noteReturnKey = () => {
  const at = performance.now();
  tap = { x: Number.NaN, y: Number.NaN, at, lastAt: at, since: at, uncoveredAt };
};

/** The control that acted last, known by the time at which it came. */
let tapped: RefObject<number> | undefined;

/** Makes a press of an action, but the second tap of a double tap doesn't act on what the first has brought there. */
export const useTap = (act: (() => void) | null | undefined) => {
  const control = useRef(0);
  useLayoutEffect(() => {
    control.current = performance.now();
    return () => {
      if (control === tapped) noteUncovered();
    };
  }, []);
  if (!act) return act;
  return (press?: GestureResponderEvent) => {
    const cameAt = Math.max(control.current, tap.uncoveredAt);
    const hasComeSince = tap.since < cameAt;
    // The press of a key or of TalkBack has no place, and a finger outside of the outermost view was not noted.
    const isNoted = press?.nativeEvent.pageX !== undefined && cameAt <= tap.at;
    if (isNoted && hasComeSince && isStray(tap.at, tap.lastAt, cameAt)) return;
    tap.since = tap.at;
    tapped = control;
    act();
  };
};
