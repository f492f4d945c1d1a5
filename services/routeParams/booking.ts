import type { Offer } from '../../store/actions/jobs';
import type { CardKind, RegisteredCard, VoucherPricing } from '../../store/actions/offers';
import type { Person } from '../records';

export interface BookingParams {
  AddCreditCard: { creditCardType: CardKind; onSuccess: (card: RegisteredCard) => void };
  BookJobber: {
    offerId: number;
    /** Explains first how a booking works. */
    redirectHowItsWork?: boolean;
  };
  BookJobberInformations: { cancelFees?: number } | undefined;
  BookJobberPromoCode: {
    offerId: number;
    callback: (pricing: VoucherPricing) => void;
  };
  BookJobberSuccess: {
    jobber: Person & { is_top_jobber?: boolean };
    jobId?: number;
    discussionId?: number;
    totalFeeForFirebaseEvent?: number;
  };
  CESUTax: {
    /** The customer has confirmed who they are. */
    callback: () => void;
    taxPrice: number;
    priceWith50: number;
    eligibleForCredit: boolean;
    canEditIdentityInformation: boolean;
  };
  MyJobConfirmPayment: { details: Offer; jobId: number };
}
