import { newId } from '../server/newId';
import type { Customer } from './customer';

export const notify = (customer: Customer, title: string, redirection: string, id: number | string | null = null) => {
  customer.notifications.unshift({
    id: newId(),
    title,
    at: customer.clock.now(),
    viewed: false,
    read: false,
    redirection,
    redirection_id: id,
    redirection_title: null,
  });
};

export const unseenNotifications = ({ notifications }: Customer) =>
  notifications.filter(({ viewed }) => !viewed).length;
