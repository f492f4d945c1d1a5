/** Both taps of a double tap lie within this distance, in points. */
export const FINGER = 24;
/** A tap that comes this soon after another, in milliseconds, was still meant for the same control. */
export const DOUBLE_TAP = 500;
/** Nobody can have meant a control that came less than this ago. */
export const REACTION = 300;
/** After this time a customer no longer taps out of impatience. */
export const IMPATIENCE = 1500;
