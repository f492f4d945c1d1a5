import type * as phone from './systemSettings';

export const openSystemSettings: typeof phone.openSystemSettings = async () => {};
