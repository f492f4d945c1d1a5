import { t } from '../../../services/localizer';
import type { DirectPaymentState } from '../../../store/actions/direct';

const tags = {
  created: ['warning', 'kavoroDirect.transaction.waiting'],
  processing: ['primary', 'common.progress'],
  succeeded: ['success', 'MyWalletTransactionDetails.paid'],
  paid: ['success', 'MyWalletTransactionDetails.paid'],
  failed: ['danger', 'kavoroDirect.transaction.failed'],
  canceled: ['danger', 'MyWalletTransactionDetails.canceled'],
} as const;

/** A state that the app doesn't know counts as waiting. */
export const getTagFromState = (state?: DirectPaymentState | null) => {
  const [type, title] = (state && tags[state]) || tags.created;
  return { type, title: t(title) };
};
