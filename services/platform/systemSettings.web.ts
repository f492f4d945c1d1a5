import type * as phone from './systemSettings';

export const canOpenSystemSettings: boolean = false;
export const openSystemSettings: typeof phone.openSystemSettings = async () => {};
