import type { InAppNotification } from './actions/notifications';
import { firstPage, nextPage, noPages, type Paged } from './pages';
import { slice } from './slice';

export interface Notifications {
  notifications: Paged<InAppNotification>;
}

export const notifications = slice<Notifications>(
  { notifications: noPages },
  {
    GET_NOTIFICATIONS_RESULT: ({ notifications: { data } }, answer) => {
      // One may have been read since they were asked for.
      const isRead = (id: number) => !!data?.some((one) => one.id === id && one.read);
      const latest = answer.notifications.map((one) => ({ ...one, read: one.read || isRead(one.id) }));
      return { notifications: firstPage(latest, answer) };
    },
    GET_MORE_NOTIFICATIONS_RESULT: ({ notifications }, answer) => ({
      notifications: nextPage(notifications, answer.notifications, answer),
    }),
    // Marked as read optimistically, whatever the server answers.
    READ_NOTIFICATION: ({ notifications }, _, { notificationId }) => ({
      notifications: {
        ...notifications,
        data: notifications.data?.map((one) => (one.id === notificationId ? { ...one, read: true } : one)) ?? null,
      },
    }),
  },
);

export const selectNotifications = (state: { notifications: Notifications }) => state.notifications.notifications;
