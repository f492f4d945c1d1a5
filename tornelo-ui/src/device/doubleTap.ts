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
/** The same two where nothing can be undone: its price must be read first, and a slower rhythm is still one of impatience. */
const READING = 600;
const HASTE = 1000;
/** Whoever still taps on after this time means what has come. */
export const IMPATIENCE = 1500;

interface Tap {
  at: number;
  /** Not so for one on what is busy or off: its customer waits, and may tap once more much later. */
  hasActed: boolean;
}

/** A tap before it acts. The second one of a double tap never does, and still wasn't in vain. */
export const tapAfter = (last: Tap, at: number): Tap => ({ at, hasActed: last.hasActed && at - last.at < DOUBLE_TAP });

/** Whether a tap near the last one was meant for what lay there then, not for what has come since. Taps count from finger down. */
export const isStray = (at: number, last: Tap, cameAt: number, isFinal = false) => {
  const reaction = isFinal ? READING : REACTION;
  const rhythm = !isFinal ? DOUBLE_TAP : last.hasActed ? HASTE : IMPATIENCE;
  return at - cameAt < reaction || (at - last.at < rhythm && at - cameAt < IMPATIENCE);
};
