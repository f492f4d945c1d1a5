import AsyncStorage from '@react-native-async-storage/async-storage';
import { getData } from '@tornelo/tornelo-ui';
import { AppState } from 'react-native';
import { allowFirebase } from '../services/platform/analytics';
import * as platform from '../services/platform/platformName';
import { askTracking } from '../services/platform/tracking';
import { connectMarketplace } from '../testing/marketplace';
import { startUp } from './startUp';

jest.mock('../services/platform/platformName', () => ({ __esModule: true, platformName: 'ios' }));
jest.mock('../services/platform/analytics', () => ({ allowFirebase: jest.fn() }));
jest.mock('../services/platform/tracking', () => ({ askTracking: jest.fn() }));

beforeEach(async () => {
  connectMarketplace();
  await AsyncStorage.clear();
});

test.each([
  ['ios', true, 'true'],
  ['ios', false, 'false'],
  ['android', true, null],
] as const)('on %s, the answer %s to tracking is stored as %s', async (phone, allowed, stored) => {
  jest.replaceProperty(platform, 'platformName', phone);
  jest.mocked(askTracking).mockResolvedValue(allowed);
  await startUp();
  expect(await getData('trackingPermission')).toBe(stored);
  expect(allowFirebase).toHaveBeenLastCalledWith(allowed);
});

test('a second start of the screens, as for a new font size on Android, listens to the phone only once', async () => {
  await startUp();
  const listeners = jest.mocked(AppState.addEventListener).mock.calls.length;
  await startUp();
  expect(AppState.addEventListener).toHaveBeenCalledTimes(listeners);
});
