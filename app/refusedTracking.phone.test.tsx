import { screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { press, see, startApp } from '../testing/phone/customer';

jest.mock('expo-constants', () => {
  const { default: config } = jest.requireActual('../app.config');
  const extra = { ...config.extra, FACEBOOK_APP_ID: '1' };
  return { __esModule: true, default: { expoConfig: { ...config, extra } } };
});
jest.mock('../services/platform/nativeSide', () => ({ hasNativeSide: () => true }));
jest.mock('react-native-fbsdk-next', () => ({ Settings: new Proxy({}, { get: () => async () => {} }) }));
jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: async () => ({ granted: false }) }));

test('who refuses tracking on an iPhone is not offered Facebook, whose sign-in would fail', async () => {
  startApp();
  await press('Commencer');
  await press(/Compte/, 'tab');
  await press("S'inscrire");
  await see('ou');
  expect(screen.queryAllByText(/Facebook/)).toHaveLength(Platform.OS === 'ios' ? 0 : 1);
});
