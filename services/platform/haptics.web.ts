import type * as phone from './haptics';

const BRIEF = 10;

export const wheelsTick: typeof phone.wheelsTick = false;

/** Phones' browsers can buzz; the others ignore it. */
export const lightImpact: typeof phone.lightImpact = async () => {
  navigator.vibrate?.(BRIEF);
};
