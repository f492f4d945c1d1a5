import { resetNotificationsNumber } from '../services/phone/push';
import type { NotificationRequests } from '../store/actions/notifications';
import { pageAfter } from '../store/pages';
import { get, put } from './Api';
import type { Rows } from './row';

const NOTIFICATIONS_A_PAGE = 20;

export const notifications: Rows<keyof NotificationRequests> = {
  GET_NOTIFICATIONS: {
    toast: { error: true },
    send: () => get('/notifications', { per_page: NOTIFICATIONS_A_PAGE }),
    after: () => resetNotificationsNumber(),
  },
  GET_MORE_NOTIFICATIONS: {
    send: (_, { state }) =>
      get('/notifications', {
        page: pageAfter(state().notifications.notifications.page),
        per_page: NOTIFICATIONS_A_PAGE,
      }),
  },
  READ_NOTIFICATION: { busy: false, send: ({ notificationId }) => put(`/notifications/${notificationId}/read`) },
};
