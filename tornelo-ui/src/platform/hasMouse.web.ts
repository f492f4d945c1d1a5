import type * as phone from './hasMouse';

export const hasMouse: typeof phone.hasMouse = () => globalThis.matchMedia?.('(any-hover: hover)').matches ?? false;
