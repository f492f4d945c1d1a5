import type { Counters } from './account';
import type { VipAnswer } from './profile';
import type { Request } from './request';

export interface HomeData extends Counters, VipAnswer {
  first_name?: string;
  avatar?: string | null;
  wallet_amount: number;
}

export interface ActivityRequests {
  GET_HOME_DATA: Request<{ showLoading?: boolean }, HomeData>;
  GET_JOBS: Request<{ showLoading?: boolean }>;
  GET_DISCUSSIONS: Request<{ showLoading?: boolean }>;
}
