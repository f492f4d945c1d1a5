import { navigate } from '../services/navigation';
import { resetNotificationsNumber } from '../services/phone/push';
import type { ActivityRequests } from '../store/actions/activity';
import { pageAfter } from '../store/pages';
import { get, post, put } from './Api';
import type { Rows } from './row';

const NOTIFICATIONS_A_PAGE = 20;

export const activity: Rows<keyof ActivityRequests> = {
  GET_HOME_DATA: { silent: true, send: () => get('/home') },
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
  CREATE_CESU: {
    payment: true,
    send: ({ cesus }) => post('/cesu_checks', { cesu_codes: cesus }),
    after: () => navigate('AddCESUSuccess'),
  },
  GET_CESU_DATA: { send: () => get('/cesu_checks') },
};
