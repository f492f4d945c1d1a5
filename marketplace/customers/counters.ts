import type { Counters } from '../../store/actions/account';
import { unreadTicketMessages } from '../help/support';
import { unreadMessages } from '../jobs/discussions';
import type { Customer } from './customer';
import { unseenNotifications } from './notifications';

export const countersOf = (customer: Customer): Counters => ({
  messages_count: unreadMessages(customer),
  notifications_count: unseenNotifications(customer),
  total_unread_ticket_messages: unreadTicketMessages(customer),
});
