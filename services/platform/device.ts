import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';

export const deviceName = () => Device.deviceName ?? Device.modelName ?? '';
/** What customer service wants to know of the phone that a report comes from. */
export const phoneModel = () => ({
  platform_version: Device.osVersion ?? '',
  device: [Device.brand, Device.modelName].filter(Boolean).join(' '),
});
export const language = (): string | undefined => getLocales()[0]?.languageTag;
export const userAgent = async (): Promise<string | undefined> =>
  (await Constants.getWebViewUserAgentAsync()) ?? undefined;
