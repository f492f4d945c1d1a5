import type { VipStatus } from '../../store/actions/profile';
import type { Customer } from './customer';

const SERVICES = 6;
const DETAILS = ['phone', 'sex', 'date_of_birth', 'address'] as const;

/** Six services in the year and a complete profile make a VIP until the end of the next year. */
export const vipStatus = ({ details, servicesThisYear }: Customer): VipStatus => {
  const services = Math.min(servicesThisYear, SERVICES);
  const given = DETAILS.filter((name) => details[name] !== null).length;
  const progress = Math.round((100 * (services + given)) / (SERVICES + DETAILS.length));
  const vip_active = progress === 100;
  return {
    progress,
    remaining_service_requests: SERVICES - services,
    vip_active,
    calendar_end_date: `${new Date().getFullYear() + (vip_active ? 1 : 0)}-12-31`,
  };
};
