import type * as phone from './platformName';

export const platformName: typeof phone.platformName = 'web';
