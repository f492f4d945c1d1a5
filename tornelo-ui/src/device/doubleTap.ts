/** Both taps of a double tap lie within this distance, in points. */
export const FINGER = 24;

/** Nobody can have meant a control that came less than this ago, in milliseconds. */
const REACTION = 300;
/** A tap that comes this soon after another was still meant for the same control. */
const DOUBLE_TAP = 500;
/** Whoever still taps on after this time means what has come. */
export const IMPATIENCE = 1500;

/** Whether a tap near the last one was meant for what lay there then, not for what has come since. Taps count from finger down. */
export const isStray = (at: number, lastAt: number, cameAt: number) =>
  at - cameAt < REACTION || (at - lastAt < DOUBLE_TAP && at - cameAt < IMPATIENCE);
