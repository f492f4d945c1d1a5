import type { TextKey } from '../i18n';
import { failureOf } from '../services/failure';
import { t } from '../services/localizer';
import type { Action } from './actions';
import type { VipAnswer } from './actions/profile';

type Message =
  | { kind: 'alert'; level: 1 | 2 | 3; message: string | undefined; failed?: string }
  | { kind: 'vip'; progress: number; message: string };
export type Toast = Message & { key: number };

/** The toast on screen, at most one. */
export interface Alerts {
  alerts: Toast[];
}

/** What a request's row says of its toasts. */
export interface ToastRow {
  toast?: { error?: true; success?: TextKey };
}

const success = (message: string): Message => ({ kind: 'alert', level: 1, message });
const danger = (message: string | undefined, failed?: string): Message => ({
  kind: 'alert',
  level: 3,
  message,
  failed,
});

/** After a payment: how far the customer still is from the VIP status. */
const vipProgress = ({ vip_status: status }: VipAnswer = {}): Message | undefined =>
  status && !status.vip_active && status.remaining_service_requests > 0
    ? {
        kind: 'vip',
        progress: status.progress ?? 0,
        message: t('vip.toast.message1', { count: status.remaining_service_requests }),
      }
    : undefined;

export const alert = (rows: Record<string, ToastRow>) => {
  const successes: Partial<Record<string, TextKey>> = { COPY_TO_CLIPBOARD: 'alert.copyToClipboard' };
  const failures = new Set(['CONFIRM_SECURE_CODE_ERROR']);
  for (const [type, { toast }] of Object.entries(rows)) {
    if (toast?.success) successes[`${type}_RESULT`] = toast.success;
    if (toast?.error) failures.add(`${type}_ERROR`);
  }

  const messageOf = (action: Action): Message | undefined => {
    if (action.type === 'DISPATCH_ERROR_RESULT') return danger(action.error);
    if (action.type === 'DISPATCH_SUCCESS_RESULT') return success(action.success);
    if (action.type === 'PAY_OFFER_RESULT') return vipProgress(action.result?.data?.data ?? {});
    if (action.type === 'VALIDATE_3D_SECURE_PAY_OFFER_RESULT') return vipProgress(action.data);
    const text = successes[action.type];
    if (text) return success(t(text));
    // A request whose answer came after its session has no error to show.
    if (failures.has(action.type) && 'error' in action) {
      return danger(failureOf(action.error).message, action.type.replace(/_ERROR$/, ''));
    }
  };

  return (state: Alerts = { alerts: [] }, action: Action): Alerts => {
    if (action.type === 'DROP_SERVER_DATA') return { alerts: [] };
    const message = messageOf(action);
    const [shown] = state.alerts;
    // A screen's own request may have failed with its session: there is nothing to say then.
    if (message && message.message !== '') return { alerts: [{ key: (shown?.key ?? 0) + 1, ...message }] };
    // A retry dismisses the toast of the previous failure.
    return shown?.kind === 'alert' && shown.failed === action.type ? { alerts: [] } : state;
  };
};

export const selectToast = (state: { alert: Alerts }) => state.alert.alerts[0];
