import type { Counters } from './actions/account';
import { slice } from './slice';

/** The unread counts on the tabs. */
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

const ticketsCounted = (_: BottomCounter, { total_unread_ticket_messages = 0 }: Partial<Counters>) => ({
  totalUnreadTicketMessages: total_unread_ticket_messages,
});
const messagesCounted = (_: BottomCounter, { messages_count }: Pick<Counters, 'messages_count'>) => ({
  messages: capped(messages_count),
});

export const bottomCounter = slice<BottomCounter>(
  { notifications: 0, messages: 0, totalUnreadTicketMessages: 0 },
  {
    GET_HOME_DATA_RESULT: counted,
    GET_BOTTOM_NAVIGATION_COUNTERS_RESULT: counted,
    GET_MENU_INFOS_RESULT: ticketsCounted,
    GET_FAQ_DATA_RESULT: ticketsCounted,
    // Opening the list marks all notifications as seen.
    GET_NOTIFICATIONS: () => ({ notifications: 0 }),
    GET_MESSAGES_RESULT: messagesCounted,
    GET_DISCUSSIONS_RESULT: messagesCounted,
  },
);

export const selectBottomCounter = (state: { bottomCounter: BottomCounter }) => state.bottomCounter;
