import type { ReferralRequests } from '../store/actions/referrals';
import { get, mustHave, post, put } from './Api';
import type { Rows } from './row';

export const referrals: Rows<keyof ReferralRequests> = {
  GET_REFERRALS: { busy: false, send: () => mustHave('referral_link', get('/referrals')) },
  SEND_REFERRALS_PHONE_NUMBERS: {
    busy: false,
    send: ({ invitations }) => post('/referrals/create_invitations', { invitations }),
  },
  GET_WAITING_INVITATIONS: { busy: false, send: () => get('/referrals/invitations') },
  UPDATE_INVITATION: { busy: false, send: ({ id }) => put(`/referrals/${id}/update_invitation`) },
};
