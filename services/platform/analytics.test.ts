import { TurboModuleRegistry } from 'react-native';
import { allowFirebase, sendEvent } from './analytics';

// Firebase imports its web module even on phones, where it is unused.
jest.mock('@react-native-firebase/app/dist/module/internal/nativeModuleWeb', () => ({
  setReactNativeModule: () => {},
}));

const logEvent = jest.fn(async () => {});
const setAnalyticsCollectionEnabled = jest.fn(async () => {});
const native: Record<string, object> = {
  NativeRNFBTurboApp: {
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
    eventsNotifyReady: () => {},
    addListener: () => {},
    removeListeners: () => {},
  },
  NativeRNFBTurboAnalytics: { logEvent, setAnalyticsCollectionEnabled },
};

test("a phone's Firebase is switched on, and gets the event", async () => {
  jest.spyOn(TurboModuleRegistry, 'get').mockImplementation((name) => (native[name] ?? null) as never);
  await allowFirebase(true);
  expect(setAnalyticsCollectionEnabled).toHaveBeenCalledWith(true);
  await sendEvent('', 'signup', { abTest: 2 });
  expect(logEvent).toHaveBeenCalledWith('signup', { abTest: 2 });
});
