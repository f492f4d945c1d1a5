import type { Counters } from './account';
import type { Jobber } from './jobber';
import type { CrossSells, TopCategory } from './jobs';
import type { VipAnswer } from './profile';
import type { PageCount, Request } from './request';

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

export interface InAppNotification {
  id: number;
  title: string;
  created_at: string;
  viewed: boolean;
  read: boolean;
  redirection: string | null;
  redirection_id: number | string | null;
  redirection_title: string | null;
}

export interface NotificationPage extends PageCount {
  notifications: InAppNotification[];
}

/** A paper voucher on its way to the server. */
export interface SentCesuCode {
  bar_code: string;
  secure_code: string;
  kind: 'scanner_customer_app' | 'manual_customer_app';
}

export interface CesuTicket {
  number: string;
  /** An electronic voucher has no secure code. */
  ecesu: boolean;
  secure_code?: string | null;
  amount: number;
  /** "approved", "pending"; anything else means refused. */
  state: string;
  date: string;
  fee: number;
  credited_amount: number;
  billing_url?: string | null;
  refused_reason?: string | null;
}

export interface CesuFeeInvoice {
  date: string;
  name: string;
  url: string;
}

export interface CesuData {
  cesu_wallet_amount: number;
  cesu_amount_being_processed: number;
  tickets: CesuTicket[];
  show_new_fees_information: boolean;
  cesu_fees?: CesuFeeInvoice[];
}

export interface ActivityRequests {
  GET_HOME_DATA: Request<{ showLoading?: boolean }, HomeData>;
  GET_NOTIFICATIONS: Request<object, NotificationPage>;
  GET_MORE_NOTIFICATIONS: Request<object, NotificationPage>;
  READ_NOTIFICATION: Request<{ notificationId: number }>;
  CREATE_CESU: Request<{ cesus: SentCesuCode[]; successCallback: () => void }>;
  GET_CESU_DATA: Request<object, CesuData>;
}
