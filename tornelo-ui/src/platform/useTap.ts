import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { DOUBLE_TAP, FINGER, IMPATIENCE, REACTION } from '../device/doubleTap';

/** A control, known by the time at which it came. */
type Control = RefObject<number>;

/** The last tap; `since` is when this control was first tapped. */
let last: { control: Control; x?: number; y?: number; since: number; at: number } | undefined;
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

const keyboard: Control = { current: 0 };

/** The keyboard's own key counts as a tap anywhere: the app doesn't know where it lies. */
export const noteReturnKey = () => {
  const now = performance.now();
  last = { control: keyboard, since: now, at: now };
};

const isMeantForAnother = (control: Control, x: number, y: number) => {
  const now = performance.now();
  if (!last || control === last.control || now - last.at > IMPATIENCE) return false;
  const cameAt = Math.max(control.current, uncoveredAt);
  if (cameAt < last.since || (now - last.at > DOUBLE_TAP && now - cameAt > REACTION)) return false;
  return Math.max(Math.abs(x - (last.x ?? x)), Math.abs(y - (last.y ?? y))) < FINGER;
};

/** Makes a press of an action, but the second tap of a double tap doesn't act on what the first has brought there. */
export const useTap = (act: (() => void) | null | undefined) => {
  const control = useRef(0);
  useLayoutEffect(() => {
    control.current = performance.now();
    return noteUncovered;
  }, []);
  if (!act) return act;
  return (press?: GestureResponderEvent) => {
    const { pageX: x, pageY: y } = press?.nativeEvent ?? {};
    // The press of a key or of TalkBack has no place.
    if (x === undefined || y === undefined) return act();
    const at = performance.now();
    if (last && isMeantForAnother(control, x, y)) {
      last = { ...last, x, y, at };
      return;
    }
    last = { control, x, y, since: at, at };
    act();
  };
};
