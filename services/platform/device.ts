import Constants from 'expo-constants';
import * as Device from 'expo-device';

export const deviceName = () => Device.deviceName ?? Device.modelName ?? '';
/** What customer service wants to know of the phone that a report comes from. */
export const phoneModel = () => ({
  platform_version: Device.osVersion ?? '',
  device: [Device.brand, Device.modelName].filter(Boolean).join(' '),
});
export const userAgent = async (): Promise<string | undefined> =>
  (await Constants.getWebViewUserAgentAsync()) ?? undefined;
