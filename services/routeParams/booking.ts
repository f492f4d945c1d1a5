import type { Person } from '../records';

export interface BookingParams {
  BookJobber: { offerId: number };
  BookJobberSuccess: { jobber: Person; jobId?: number; discussionId?: number; totalFeeForFirebaseEvent?: number };
}
