import type { Person } from '../../services/records';
import type { PageCount, Request } from './request';

export interface WalletTransaction {
  id: number;
  type: 'offer' | 'direct_payment' | 'subscription_payment' | 'referral_reward';
  date: string;
  /** A referral reward has none of these four: it names the friend and the amount earned. */
  title?: string;
  amount?: number;
  state?: string;
  user?: Person;
  first_name?: string;
  last_name?: string;
  earned_amount?: number;
}

export interface TaxCertificate {
  name: string;
  url: string;
}

export interface WalletData extends PageCount {
  total_wallet_amount: number;
  wallet_amount: number;
  cesu_wallet_amount: number;
  refundable_wallet_amount: number;
  can_ask_for_refund: boolean;
  refund_in_progress: boolean;
  credited_wallet_amount: number;
  fees_wallet_amount: number;
  transactions: WalletTransaction[];
}

/** A card counts as saved only when both are there. */
export interface SavedCard {
  card_number?: string | null;
  card_type?: string | null;
}

export interface WalletRequests {
  GET_WALLET_DATA: Request<object, WalletData>;
  GET_MORE_WALLET_DATA: Request<object, WalletData>;
  GET_TAX_CERTIFICATES: Request<object, { tax_certificates: TaxCertificate[] }>;
  GET_WALLET_CREDIT_CARD: Request<object, SavedCard>;
  DELETE_WALLET_CREDIT_CARD: Request<{ callback?: () => void }>;
  ADD_GIFT_CARD: Request<{ code: string }, { amount: number }>;
}
