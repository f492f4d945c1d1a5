import type { NoticeRequests } from '../store/actions/notices';
import { get } from './Api';
import { endSession } from './endSession';
import type { Rows } from './row';

/** No server call: the result action follows at once. */
const relay = { busy: false } as const;

export const notices: Rows<keyof NoticeRequests> = {
  GET_API_VERSION: {
    busy: false,
    send: () => get('/version', null, { aboutApp: true }),
    after: ({ must_clear_data }, _, { put }) => must_clear_data && endSession(put),
  },
  SHOW_ASK_NOTIFICATION_MODAL: relay,
  HIDE_ASK_NOTIFICATION_MODAL: relay,
  SHOW_STORE_REVIEW_MODAL: relay,
  HIDE_STORE_REVIEW_MODAL: relay,
  HIDE_MINOR_UPDATE_MODAL: relay,
  HIDE_VIP_MODAL: relay,
  HIDE_INFLUENCER_MODAL: relay,
  SHOW_UPDATE_INFOS_MODAL: relay,
  HIDE_UPDATE_INFOS_MODAL: relay,
  DISPATCH_ERROR: { busy: false, echo: ({ error }) => ({ error }) },
  DISPATCH_SUCCESS: { busy: false, echo: ({ success }) => ({ success }) },
};
