import { needNativeSide } from './nativeSide';

let started = false;

/** Amplitude starts with the first event that may be sent, never before the consent. */
const amplitude = async (key: string) => {
  const client = await import('@amplitude/analytics-react-native');
  if (!started) client.init(key);
  started = true;
  return client;
};

/** Sends to both services, Amplitude first. A build without its key skips Amplitude. */
export const sendEvent = async (key: string, name: string, properties?: Record<string, string | number>) => {
  if (key) (await amplitude(key)).track(name, properties);
  needNativeSide('NativeRNFBTurboApp');
  const { getAnalytics, logEvent } = await import('@react-native-firebase/analytics');
  logEvent(getAnalytics(), name, properties);
};

export const identify = async (key: string, userId: string) => {
  if (key) (await amplitude(key)).setUserId(userId);
};
