import { getData, storeData } from '@tornelo/tornelo-ui';
import type { NotificationPermissionsStatus, NotificationResponse } from 'expo-notifications';
import { Platform } from 'react-native';

export interface TappedNotification {
  title: string | null;
  body: string | null;
  data?: object | null;
}

/** Names the notification that was tapped last, in the device store. */
export const HANDLED_TAP = 'handledNotification';
const load = () => import('expo-notifications');

export const canAskNotifications: boolean = true;

const isAllowed = async ({ granted, ios }: NotificationPermissionsStatus) =>
  granted || ios?.status === (await load()).IosAuthorizationStatus.PROVISIONAL;

export const notificationsAllowed = async () => isAllowed(await (await load()).getPermissionsAsync());

export const askNotifications = async () => isAllowed(await (await load()).requestPermissionsAsync());

export const pushToken = async (projectId: string): Promise<string> =>
  (await (await load()).getExpoPushTokenAsync({ projectId })).data;

export const getBadge = async () => (await load()).getBadgeCountAsync();
export const setBadge = async (count: number) => (await load()).setBadgeCountAsync(count);
export const dismissNotifications = async () => (await load()).dismissAllNotificationsAsync();

/** For each start: says how notifications show. */
export const prepareNotifications = async () => {
  const { AndroidImportance, setNotificationChannelAsync, setNotificationHandler } = await load();
  // One that arrives while the app is open shows too, in silence.
  setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: false,
      shouldSetBadge: false,
    }),
  });
  // Android needs a channel for banners and, since version 13, for its permission prompt. The manifest names it too.
  if (Platform.OS === 'android') {
    await setNotificationChannelAsync('default', { name: 'Notifications', importance: AndroidImportance.HIGH });
  }
};

/** Hands over each notification that is tapped, the one that started the app included; returns how to stop. */
export const onNotificationTap = (handler: (notification: TappedNotification) => void) => {
  let stop: (() => void) | undefined;
  let stopped = false;

  const listen = async () => {
    const notifications = await load();
    let handled = await getData(HANDLED_TAP);
    if (stopped) return;

    const handle = (tap: NotificationResponse | null) => {
      if (tap?.actionIdentifier !== notifications.DEFAULT_ACTION_IDENTIFIER) return;
      const { date, request } = tap.notification;
      // Some phones report the last tap again at the next start. A message may replace another under the same id.
      const id = `${request.identifier} ${date}`;
      if (JSON.stringify(id) === handled) return;
      handled = JSON.stringify(id);
      void storeData(HANDLED_TAP, id);
      handler(request.content);
    };
    const listener = notifications.addNotificationResponseReceivedListener(handle);
    stop = () => listener.remove();
    handle(notifications.getLastNotificationResponse());
  };
  listen().catch(() => {});

  return () => {
    stopped = true;
    stop?.();
  };
};
