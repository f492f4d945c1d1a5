import type { Cancellation } from '../../../../services/routeParams/tracking';
import type { ActionOf } from '../../../../store/actions';

type CancelRequest = ActionOf<'CANCEL_OFFER'>;

/** The request that ends the flow. The name and the amount are for the page that tells of a refund. */
export const cancelRequest = (
  kind: CancelRequest['kind'],
  { offer, cancelDetails, reason }: Cancellation,
): CancelRequest => ({
  type: 'CANCEL_OFFER',
  offerId: offer.id,
  kind,
  reason,
  refundableAmount: cancelDetails.amount_refundable_on_wallet,
  jobberFirstName: offer.jobber.first_name,
});
