import type { Person } from '../../services/records';
import type { Jobber } from './jobber';
import type { GivenRate } from './jobs';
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

/** Dates and durations come already formatted by the server. */
export interface WalletTransactionDetails {
  id: number;
  title?: string;
  total?: number;
  jobber?: Jobber | null;
  additional_informations?: {
    state?: string;
    job_title?: string;
    /** For a salary or a plan payment, this is the relation's id. */
    job_id?: number;
    job_date?: string | null;
    initial_duration?: string | null;
    duration?: string | null;
    cancellation_date?: string | null;
    extra_duration?: string | null;
    total_duration?: string | null;
    payment_date?: string | null;
    jobber?: string;
  };
  price_informations?: {
    jobber_price?: number;
    taxes?: number;
    fees?: number;
    voucher_code?: string | null;
    voucher_amount?: number;
    /** Paid with service fees that were given back earlier. */
    fees_discount?: number | null;
    label?: string;
    price?: number;
  };
  payment_informations?: { cesu?: number; wallet?: number | null; price_paid?: number; payment_method?: string };
  refund_informations?: { reserved_amount?: number; fees?: number };
  documents?: { name: string; url: string }[] | null;
  rate?: (GivenRate & { editable?: boolean }) | null;
  rateable?: boolean;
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
