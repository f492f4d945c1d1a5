/** Both taps of a double tap lie within this distance, in points. */
export const FINGER = 24;

/** No main thread is busy for longer than this, in milliseconds, before it hears of a finger. */
const LATEST = 1000;

/**
 * When a finger went down, as `performance.now()`. Its event knows best, but some systems count that time from elsewhere:
 * iPhones leave out the hours in which they slept.
 */
export const timeOf = (timeStamp: number) => {
  const now = performance.now();
  return timeStamp <= now && now - timeStamp < LATEST ? timeStamp : now;
};

/** Nobody can have meant a control that came less than this ago, in milliseconds. */
export const REACTION = 300;
/** A tap that comes this soon after another was still meant for the same control. */
const DOUBLE_TAP = 500;
/** Whoever still taps on after this time means what has come. */
export const IMPATIENCE = 1500;

/** Whether a tap near the last one was meant for what lay there then, not for what has come since. Taps count from finger down. */
export const isStray = (at: number, lastAt: number, cameAt: number) =>
  at - cameAt < REACTION || (at - lastAt < DOUBLE_TAP && at - cameAt < IMPATIENCE);
