import type { Counters } from '../store/actions/account';
import type { Customer } from './customer';
import { unreadMessages } from './discussions';
import { unseenNotifications } from './notifications';
import { unreadTicketMessages } from './support';

export const countersOf = (customer: Customer): Counters => ({
  messages_count: unreadMessages(customer),
  notifications_count: unseenNotifications(customer),
  total_unread_ticket_messages: unreadTicketMessages(customer),
});
