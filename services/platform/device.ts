import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';

export const deviceName = () => Device.deviceName ?? Device.modelName ?? '';
export const language = (): string | undefined => getLocales()[0]?.languageTag;
export const userAgent = async (): Promise<string | undefined> =>
  (await Constants.getWebViewUserAgentAsync()) ?? undefined;
