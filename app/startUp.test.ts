import AsyncStorage from '@react-native-async-storage/async-storage';
import { getData } from '@tornelo/tornelo-ui';
import { AppState } from 'react-native';
import { allowFirebase } from '../services/platform/analytics';
import * as platform from '../services/platform/platformName';
import { askTracking } from '../services/platform/tracking';
import { store } from '../store/store';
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

test('a second start of the screens, as for a new display size on Android, listens to the phone only once', async () => {
  await startUp();
  const listeners = jest.mocked(AppState.addEventListener).mock.calls.length;
  await startUp();
  expect(AppState.addEventListener).toHaveBeenCalledTimes(listeners);
});

test('a second start of the screens ends staff mode, and shows nothing more of the customer', async () => {
  const customer = { id: 7, first_name: 'Élise' };
  store.dispatch({ type: 'GET_MENU_INFOS_RESULT', result: { data: { data: { user: customer } } } });
  await startUp();
  expect(store.getState().profile).toMatchObject({ firstName: 'Élise' });
  store.dispatch({ type: 'SET_VELT_MODE_RESULT' });
  await startUp();
  expect(store.getState().profile).toMatchObject({ firstName: null, velt: null });
});
