import type { Counters } from './account';
import type { Jobber } from './jobber';
import type { CrossSells, TopCategory } from './jobs';
import type { VipAnswer } from './profile';
import type { Request } from './request';

export type BannerKey = 'referral' | 'first_time' | 'taxes' | 'cesu' | 'share_on_social_networks' | 'moving_boxes';

/** Something that the customer still has to do for a jobber. */
export interface Reminder {
  /** Of the offer. */
  id: number;
  job_id: number;
  job_title: string;
  jobber: Jobber;
  date: string;
  kind: 'payment' | 'rate';
}

export interface HomeData extends Counters, VipAnswer {
  reminders?: Reminder[];
  banners?: BannerKey[];
  priority_banners?: BannerKey[];
  top_categories?: TopCategory[];
  cross_sells?: CrossSells;
  first_name?: string;
  avatar?: string | null;
  wallet_amount: number;
}

export interface HomeRequests {
  GET_HOME_DATA: Request<{ showLoading?: boolean }, HomeData>;
}
