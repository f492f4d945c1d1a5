import type { Counters } from './actions/account';
import { slice } from './slice';

/** The customer's tickets with customer service. */
export interface Contact {
  unreadMessages: number | null;
}

const unread = (_: Contact, answer: Pick<Counters, 'total_unread_ticket_messages'>) => ({
  unreadMessages: answer.total_unread_ticket_messages,
});

export const contact = slice<Contact>(
  { unreadMessages: null },
  { GET_HOME_DATA_RESULT: unread, GET_MENU_INFOS_RESULT: unread, GET_BOTTOM_NAVIGATION_COUNTERS_RESULT: unread },
);

export const selectContact = (state: { contact: Contact }) => state.contact;
