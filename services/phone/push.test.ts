import { getData, storeData } from '@tornelo/tornelo-ui';
import * as platform from '../platform/push';
import { decrementBadgeCountAsync, getPushNotificationToken, setBadgeCountAsync } from './push';

jest.mock('../platform/push');
const phone = jest.mocked(platform);

test.each([
  ['nobody signed in', true, undefined, null],
  ['notifications refused', false, 'login', null],
  ['both', true, 'login', 'device'],
])('push token with %s', async (_, allowed, login, token) => {
  phone.notificationsAllowed.mockResolvedValue(allowed);
  phone.pushToken.mockClear().mockResolvedValue('device');
  await storeData('token', login);
  expect(await getPushNotificationToken()).toBe(token);
  expect(await getData('pushNotificationToken')).toBe(token && JSON.stringify(token));
  expect(phone.pushToken).toHaveBeenCalledTimes(allowed ? 1 : 0);
});

test('the badge is never negative, and an absent count counts as 0', async () => {
  phone.getBadge.mockResolvedValue(3);
  phone.setBadge.mockResolvedValue(true);
  for (const count of [5, 2, 0, undefined]) await decrementBadgeCountAsync(count);
  setBadgeCountAsync(undefined);
  setBadgeCountAsync(Number.NaN);
  expect(phone.setBadge.mock.calls.flat()).toEqual([0, 1, 3, 3, 0, 0]);
});

test('a phone without a badge keeps its notifications', async () => {
  phone.getBadge.mockResolvedValue(0);
  phone.setBadge.mockClear();
  await decrementBadgeCountAsync(2);
  expect(phone.setBadge).not.toHaveBeenCalled();
});
