import type { Person } from '../records';

export interface TrackingParams {
  Messaging: { discussionId: number | string; canReply?: boolean };
  MyJobRateJobber: { jobber: Person; offerId: number; jobId?: number; fromHome?: boolean; edit?: boolean };
}
