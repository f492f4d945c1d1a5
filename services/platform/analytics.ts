import { needNativeSide } from './nativeSide';

let started = false;

/** Amplitude starts with the first event that may be sent, never before the consent. */
const amplitude = async (key: string) => {
  const client = await import('@amplitude/analytics-react-native');
  if (!started) client.init(key);
  started = true;
  return client;
};

const firebase = () => {
  needNativeSide('NativeRNFBTurboApp');
  return import('@react-native-firebase/analytics');
};

/** Firebase is built switched off (firebase.json): it drops every event until it is allowed to collect. */
export const allowFirebase = async (isAllowed: boolean) => {
  try {
    const { getAnalytics, setAnalyticsCollectionEnabled } = await firebase();
    await setAnalyticsCollectionEnabled(getAnalytics(), isAllowed);
  } catch {
    // Expo Go has no Firebase, nor has a build without the service files.
  }
};

/** Sends to both services, Amplitude first. A build without its key skips Amplitude. */
export const sendEvent = async (key: string, name: string, properties?: Record<string, string | number>) => {
  if (key) (await amplitude(key)).track(name, properties);
  const { getAnalytics, logEvent } = await firebase();
  logEvent(getAnalytics(), name, properties);
};

export const identify = async (key: string, userId: string) => {
  if (key) (await amplitude(key)).setUserId(userId);
};
