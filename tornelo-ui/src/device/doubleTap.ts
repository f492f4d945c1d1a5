/** Both taps of a double tap lie within this distance, in points. */
export const FINGER = 24;
/** An impatient customer taps again within this time, in milliseconds. */
export const IMPATIENCE = 1500;
/** What has just come under the finger takes no tap for so long. */
export const SETTLING = 500;
