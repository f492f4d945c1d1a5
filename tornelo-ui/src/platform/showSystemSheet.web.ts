import type * as phone from './showSystemSheet';

export const showSystemSheet: typeof phone.showSystemSheet = undefined;
