/** A tap that comes within this time after a change was meant for what was there before. */
export const SHIELD_TIME = 500;
/** Both taps of a double tap lie within this distance, in points. */
const FINGER = 32;
const EVERYWHERE = 10_000;
/** A change that comes later than this after a tap has another cause. */
const LONGEST_REACTION = 1000;

let last: { x: number; y: number; at: number } | undefined;

export const rememberTap = (x: number, y: number) => {
  last = { x, y, at: performance.now() };
};

/**
 * Where the next tap may still be meant for what has just gone: around the last tap, if that caused the change. If not,
 * it may have been a key of the phone's keyboard, and the app doesn't know where that lies.
 */
export const shieldedArea = () =>
  last && { x: last.x, y: last.y, reach: performance.now() - last.at < LONGEST_REACTION ? FINGER : EVERYWHERE };
