import type * as phone from './platformName';

export const platformName: typeof phone.platformName = 'web';
export const phoneSystem: typeof phone.phoneSystem = /android/i.test(navigator.userAgent) ? 'android' : 'ios';
