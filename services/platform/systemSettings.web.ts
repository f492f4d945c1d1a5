import type * as phone from './systemSettings';

export const hasSystemSettings: boolean = false;
export const openSystemSettings: typeof phone.openSystemSettings = async () => {};
