import type { BannerKey, Reminder } from './actions/activity';
import type { TopCategory } from './actions/jobs';
import { slice } from './slice';

export interface Home {
  /** None until the first answer. */
  reminders: Reminder[] | null;
  banners: BannerKey[];
  priority_banners: BannerKey[] | null;
  top_categories: TopCategory[] | null;
}

export const home = slice<Home>(
  { reminders: null, banners: [], priority_banners: null, top_categories: null },
  {
    GET_HOME_DATA_RESULT: (_, { reminders = null, banners = [], priority_banners = [], top_categories = [] }) => ({
      reminders,
      banners,
      priority_banners,
      top_categories,
    }),
    RATE_JOBBER_RESULT: (_, { reminders = null }) => ({ reminders }),
    PAY_OFFER_RESULT: (_, { reminders }) => reminders && { reminders },
  },
);

export const selectHome = (state: { home: Home }) => state.home;
