import type { VipAnswer, VipStatus } from './actions/profile';
import { slice } from './slice';

export interface Vip {
  /** Percentage of the way to the status. */
  progress: number | null;
  remainingServiceRequest: number | null;
  vipActive: boolean | null;
  calendarend_date: string | null;
}

const initial: Vip = { progress: null, remainingServiceRequest: null, vipActive: null, calendarend_date: null };

const taken = (status: VipStatus | undefined) =>
  status && {
    progress: status.progress ?? null,
    remainingServiceRequest: status.remaining_service_requests,
    vipActive: status.vip_active,
    calendarend_date: status.calendar_end_date,
  };
const fromAnswer = (_: Vip, { vip_status }: VipAnswer) => taken(vip_status);

export const vip = slice(initial, {
  GET_MENU_INFOS_RESULT: (_, { user }) => taken(user.vip_status),
  GET_VIP_DATA_RESULT: fromAnswer,
  GET_HOME_DATA_RESULT: fromAnswer,
  EDIT_BIRTH_DATE_RESULT: fromAnswer,
  EDIT_PHONE_NUMBER_RESULT: fromAnswer,
  EDIT_SEX_RESULT: fromAnswer,
  EDIT_INVOICE_ADDRESS_RESULT: fromAnswer,
  EDIT_NOTIFICATIONS_USER_RESULT: fromAnswer,
  PAY_OFFER_RESULT: fromAnswer,
  GET_CANCEL_OFFER_DATA_RESULT: (_, { vip_active }) => ({ vipActive: vip_active }),
  VALIDATE_3D_SECURE_PAY_OFFER_RESULT: (state, _, { data }) => fromAnswer(state, data),
});

export const selectVip = (state: { vip: Vip }) => state.vip;
