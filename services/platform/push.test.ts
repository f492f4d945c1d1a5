import type { NotificationResponse } from 'expo-notifications';
import { resetLocalStorage } from '../account/resetLocalStorage';
import { onNotificationTap } from './push';

const PLAIN = 'plain';
const mockNotifications = {
  DEFAULT_ACTION_IDENTIFIER: PLAIN,
  last: null as unknown,
  listener: (_: unknown) => {},
  getLastNotificationResponse: () => mockNotifications.last,
  addNotificationResponseReceivedListener: (listener: (tap: unknown) => void) => {
    mockNotifications.listener = listener;
    return { remove: () => {} };
  },
};
jest.mock('expo-notifications', () => mockNotifications);

const tap = (identifier: string, date = 1, actionIdentifier = PLAIN) =>
  ({
    actionIdentifier,
    notification: { date, request: { identifier, content: { title: identifier } } },
  }) as NotificationResponse;

const start = async () => {
  const opened: (string | null)[] = [];
  onNotificationTap(({ title }) => opened.push(title));
  await new Promise((resolve) => setTimeout(resolve, 10));
  return opened;
};

test('each plain tap is handed over once, even when a start after a sign-out reports it again', async () => {
  mockNotifications.last = tap('job');
  const opened = await start();
  mockNotifications.listener(tap('job'));
  mockNotifications.listener(tap('archived', 2, 'archive'));
  mockNotifications.listener(tap('message', 3));
  mockNotifications.listener(tap('message', 4));
  expect(opened).toEqual(['job', 'message', 'message']);

  await resetLocalStorage();
  mockNotifications.last = tap('message', 4);
  expect(await start()).toEqual([]);
});
