import type * as phone from './device';

export const deviceName: typeof phone.deviceName = () => 'web';
export const phoneModel: typeof phone.phoneModel = () => ({ platform_version: '', device: navigator.userAgent });
export const userAgent: typeof phone.userAgent = async () => navigator.userAgent;
