import type * as phone from './phoneSystem';

export const phoneSystem: typeof phone.phoneSystem = /android/i.test(navigator.userAgent) ? 'android' : 'ios';
