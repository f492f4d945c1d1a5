import type { OfferCancelDetails, OfferCancelReason } from '../../store/actions/offers';
import type { Person } from '../records';

/** The fields of an offer that a discussion knows. */
interface ReservedOffer {
  id: number;
  jobber: Pick<Person, 'first_name'>;
}

/** What the screens that change or cancel a jobber pass on to each other. */
export interface Cancellation {
  offer: ReservedOffer;
  cancelDetails: OfferCancelDetails;
  reason: OfferCancelReason;
}

interface DateChange {
  jobId: number;
  /** The discussion to return to. */
  discussionId?: number;
}

type RatedJobber = Person & { is_top_jobber?: boolean };

export interface TrackingParams {
  /** A link doesn't say whether the customer may still write. */
  Messaging: { discussionId: number; canReply?: boolean };
  JobComments: { jobId: number; nbComments: number };

  MyJobsDetailsMore: { jobId: number };
  MyJobDetailsClose: { jobId: number };
  /** A request's own date, or the date for which another jobber is sought. */
  MyJobDetailsEditDate: { jobId: number; date: string; hour: number | null } | Cancellation;
  ChangeDateHourFlowOnboarding: DateChange;
  ChangeDateHourFlow: DateChange;
  MyJobEditJobber: { offer: ReservedOffer; jobId: number };
  MyJobEditJobberChoice: Cancellation & { jobId: number };
  /** `showFees`: the choice was skipped. */
  MyJobEditJobberCancel: Cancellation & { headerTitle?: string; showFees?: boolean };
  MyJobEditJobberChange: Cancellation;

  MyJobRateJobber: { jobber: RatedJobber; offerId: number; jobId?: number; fromHome?: boolean; edit?: boolean };
  MyJobRateJobberPrivateNote: { jobberName: string; defaultValue?: string; callback?: (note: string) => void };
  JobSurveyNavigator: { jobber: RatedJobber; offerId?: number; relationId?: number; showRateModal?: boolean };
}
