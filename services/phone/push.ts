import { storeData, storedValue } from '@tornelo/tornelo-ui';
import { platformName } from '../platform/platformName';
import { dismissNotifications, getBadge, notificationsAllowed, pushToken, setBadge } from '../platform/push';
import { settings } from '../settings';

type Count = number | null | undefined;

export const getPushNotificationsToken = () => pushToken(settings.PUSH_PROJECT_ID);

/** The device's push token, once it is worth registering: notifications are allowed and somebody is signed in. */
export const getPushNotificationToken = async () => {
  if (!(await notificationsAllowed())) return null;
  const token = await getPushNotificationsToken();
  if (!token || !(await storedValue('token'))) return null;
  await storeData('pushNotificationToken', token);
  return token;
};

/** Some phones can't show a badge on the app's icon: failures are ignored. */
const quietly = (change: Promise<unknown>) => change.then(() => {}).catch(() => {});

export const setBadgeCountAsync = (count: Count) => {
  void quietly(setBadge(count || 0));
};

export const decrementBadgeCountAsync = (count: Count) =>
  quietly(getBadge().then((badge) => setBadge(Math.max(0, badge - (count || 0)))));

export const resetNotificationsNumber = () => {
  void quietly(platformName === 'ios' ? setBadge(0) : dismissNotifications());
};
