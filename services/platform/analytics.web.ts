import type * as phone from './analytics';

export const sendEvent: typeof phone.sendEvent = async () => {};
export const identify: typeof phone.identify = async () => {};
