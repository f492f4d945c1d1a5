import type * as phone from './analytics';

export const allowFirebase: typeof phone.allowFirebase = async () => {};
export const sendEvent: typeof phone.sendEvent = async () => {};
export const identify: typeof phone.identify = async () => {};
