import type { Reminder } from './activity';
import type { Jobber } from './jobber';
import type { Evaluation, Job } from './jobs';
import type { VipAnswer } from './profile';
import type { Request } from './request';

/** One way to pay an offer: with vouchers, with the tax credit, or with neither. */
export interface OfferPricing {
  price: number;
  fees: number;
  taxes: number;
  wallet: number;
  fees_discount: number;
  cesu: number;
  voucher: number;
  total: number;
}

export interface VoucherPricing {
  pricing_with_cesu: OfferPricing;
  pricing_with_tax: OfferPricing;
  pricing_without_tax: OfferPricing;
  voucher_code: string | null;
}

export type PaymentType = 'visa_mastercard' | 'paypal' | 'amex' | 'maestro' | 'apple_pay';

/** A card registered with the payment provider, or what Apple Pay hands over. */
export type PaymentToken = string | { paymentData: unknown; paymentMethod: object; transactionIdentifier: string };

/** The bank wants to see the customer first: its page stands at `secure_url`. */
interface SecureAnswer {
  secure_url?: string;
}

export interface BookingAnswer extends SecureAnswer {
  job_item_long?: Job;
  inbox_id?: number;
}

export interface PaymentAnswer extends SecureAnswer, VipAnswer {
  job_item_long?: Job;
  reminders?: Reminder[];
}

export interface OfferCancelDetails {
  can_edit_datetime: boolean;
  amount_refundable_on_wallet: number;
  /** What another jobber would mean for the request; any other value: it must be written anew. */
  jobber_changed_kind: string;
  cancel_fees: number;
  vip_active: boolean;
}

export type OfferCancelReason =
  | 'poster_needs_new_date'
  | 'poster_other_solution'
  | 'poster_doesnt_need_anymore'
  | 'jobber_has_canceled'
  | 'jobber_didnt_come'
  | 'jobber_dont_answer'
  | 'jobber_isnt_available'
  | 'jobber_no_stuff'
  | 'jobber_no_skill'
  | 'jobber_inappropriate_behaviour'
  | 'jobber_ask_more_money'
  | 'jobber_ask_cash_payment';

export interface CancelAnswer {
  job_item_long: Job;
  redirection?: string | null;
  redirection_id?: number;
  previous_job_id?: number;
}

interface OfferId {
  offerId: number;
}

interface Payment<Answer> extends OfferId {
  paymentType: PaymentType;
  token: PaymentToken | null;
  jobber: Jobber;
  callback?: (answer: Answer) => unknown;
  errorCallback?: (error: unknown) => void;
  /** For the bank's page: it says whether the card must be forgotten. */
  webviewCallback?: (mustResetCard: boolean) => void;
}

interface Rating extends OfferId, Omit<Evaluation, 'private_note'> {
  privateNote: string | null;
  callback: (next: { showRateModal: boolean }) => void;
}

export interface OfferRequests {
  BOOK_OFFER: Request<
    Payment<BookingAnswer> & { cesu: boolean; tax: true | null; totalFeeForFirebaseEvent?: number },
    BookingAnswer
  >;
  PAY_OFFER: Request<Payment<PaymentAnswer> & { jobId: number; nbHours: number }, PaymentAnswer, { jobId: number }>;
  /** The bank's page has confirmed the booking. */
  VALIDATE_3D_SECURE: Request<{
    jobId: number;
    discussionId: number;
    jobber: Jobber;
    totalFeeForFirebaseEvent?: number;
  }>;
  /** The bank's page has confirmed the extra hours; `data` is what it told. */
  VALIDATE_3D_SECURE_PAY_OFFER: Request<OfferId & { data: VipAnswer; jobber: Jobber }, unknown, { data: VipAnswer }>;
  GET_CANCEL_OFFER_DATA: Request<OfferId & { callback: (details: OfferCancelDetails) => void }, OfferCancelDetails>;
  CANCEL_OFFER: Request<
    OfferId & {
      reason: OfferCancelReason;
      kind: 'jobber_canceled' | 'jobber_changed';
      message?: string;
      date?: string;
      startHour?: number;
      jobberFirstName: string;
      refundableAmount: number;
    },
    CancelAnswer
  >;
  ADD_PROMO_CODE: Request<OfferId & { code: string; callback: (pricing: VoucherPricing) => void }, VoucherPricing>;
  REMOVE_PROMO_CODE: Request<OfferId & { callback: (pricing: VoucherPricing) => void }, VoucherPricing>;
  RATE_JOBBER: Request<Rating, { reminders?: Reminder[]; must_rate_app: boolean }>;
  EDIT_RATE_JOBBER: Request<Rating, { job_item_long: Job; must_rate_app: boolean }>;
}
