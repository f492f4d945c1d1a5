import type { VipAnswer, VipStatus } from '../../store/actions/profile';
import type { Customer } from './customer';

const SERVICES = 6;
const DETAILS = ['phone', 'sex', 'date_of_birth', 'address'] as const;

export const yearOf = ({ clock }: Customer) => new Date(clock.now()).getFullYear();

export const vipStatus = (customer: Customer): VipStatus => {
  const { details, servicesIn, vipUntil } = customer;
  const year = yearOf(customer);
  const services = Math.min(servicesIn[year] ?? 0, SERVICES);
  const given = DETAILS.filter((name) => details[name] !== null).length;
  return {
    progress: Math.round((100 * (services + given)) / (SERVICES + DETAILS.length)),
    remaining_service_requests: SERVICES - services,
    vip_active: vipUntil >= year,
    calendar_end_date: `${Math.max(vipUntil, year)}-12-31`,
  };
};

/**
 * Six services in a year and a complete profile make a VIP until the end of the next year.
 * Takes a step there, and tells whether it was the last one.
 */
export const stepToVip = (customer: Customer, step: () => void): VipAnswer => {
  const wasVip = vipStatus(customer).vip_active;
  step();
  if (vipStatus(customer).progress === 100) customer.vipUntil = yearOf(customer) + 1;
  const vip_status = vipStatus(customer);
  return { vip_status, show_vip_status_modal: vip_status.vip_active && !wasVip };
};
