import { useLayoutEffect, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { FINGER, IMPATIENCE, SETTLING } from '../device/doubleTap';

let last: { control: object; x?: number; y?: number; at: number } | undefined;
let changedAt = Number.NEGATIVE_INFINITY;

const noteChange = () => {
  changedAt = performance.now();
};

/** For controls and screens: tells when one comes into view, and when it goes. */
export const useArrival = (isShown = true) => {
  useLayoutEffect(() => {
    if (!isShown) return;
    noteChange();
    return noteChange;
  }, [isShown]);
};

/** The keyboard's own key counts as a tap anywhere: the app doesn't know where it lies. */
export const noteReturnKey = () => {
  last = { control: noteReturnKey, at: performance.now() };
};

const isMeantForAnother = (control: object, x: number, y: number) => {
  const now = performance.now();
  if (!last || control === last.control || now - last.at > IMPATIENCE || now - changedAt > SETTLING) return false;
  return Math.max(Math.abs(x - (last.x ?? x)), Math.abs(y - (last.y ?? y))) < FINGER;
};

/** Makes a press of an action, but the second tap of a double tap doesn't act on what the first has brought there. */
export const useTap = (act: (() => void) | null | undefined) => {
  const [control] = useState({});
  useArrival();
  if (!act) return act;
  return (press?: GestureResponderEvent) => {
    const { pageX, pageY } = press?.nativeEvent ?? {};
    // A screen reader's press has no place.
    if (pageX === undefined || pageY === undefined) return act();
    const isStray = isMeantForAnother(control, pageX, pageY);
    last = { control: isStray ? last!.control : control, x: pageX, y: pageY, at: performance.now() };
    // Whoever goes on tapping still means what was there.
    if (isStray) noteChange();
    else act();
  };
};
