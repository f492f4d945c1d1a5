import type { Counters } from './actions/account';
import { slice } from './slice';

/** What waits behind the tabs. */
export interface BottomCounter {
  notifications: number;
  messages: number;
  totalUnreadTicketMessages: number;
}

const MOST = 99;
const capped = (count: number) => Math.min(count ?? 0, MOST);

const counted = (_: BottomCounter, counters: Counters) => ({
  notifications: capped(counters.notifications_count),
  messages: capped(counters.messages_count),
  totalUnreadTicketMessages: counters.total_unread_ticket_messages,
});

export const bottomCounter = slice<BottomCounter>(
  { notifications: 0, messages: 0, totalUnreadTicketMessages: 0 },
  {
    GET_HOME_DATA_RESULT: counted,
    GET_BOTTOM_NAVIGATION_COUNTERS_RESULT: counted,
    GET_MENU_INFOS_RESULT: (_, { total_unread_ticket_messages }) => ({
      totalUnreadTicketMessages: total_unread_ticket_messages,
    }),
  },
);

export const selectBottomCounter = (state: { bottomCounter: BottomCounter }) => state.bottomCounter;
