import type { Customer } from '../customers/customer';
import { stepToVip, yearOf } from '../customers/vipStatus';
import { cancel } from '../jobs/offers';
import { storyOf } from './story';

/** What a home needs now and then, and an office too. */
const SERVICES: [category: number, title: string][] = [
  [3015, 'Débarrasser de vieux meubles'],
  [1003, 'Monter un bureau'],
  [1006, 'Poser deux plafonniers'],
  [4009, 'Nettoyer les vitres'],
  [1034, 'Accrocher trois tableaux'],
  [6008, 'Installer une box'],
  [1009, 'Fixer des étagères'],
  [4001, 'Faire le ménage'],
];
/** In days: the latest one that was done can no longer be rated, so that no page asks for it. */
const BETWEEN = 35;

/** So many services, then a cancelled one, whose price is in the wallet, and a request that has offers. */
export const liveWithServices = (customer: Customer, done: number) => {
  const { today, daysAgo, post, reserve, settle } = storyOf(customer);
  SERVICES.slice(0, done + 1).forEach(([category, title], index) => {
    const age = BETWEEN * (done + 1 - index);
    const job = post(age, 5, { category, title });
    const jobber = daysAgo(age - 1, () => job.offers[index % 3]!.jobber.id);
    const offer = reserve(age - 1, job, jobber);
    if (index < done) settle(age - 6, job, jobber);
    else daysAgo(age - 2, () => cancel(customer, offer, false, {}));
  });
  post(1, 6, { category: 4003, title: 'Repasser des rideaux' });

  customer.clock.catchUp(today);
  // All of them count towards this year's VIP status, on whatever day the demo starts.
  stepToVip(customer, () => {
    customer.servicesIn = { [yearOf(customer)]: done };
  });
  for (const discussion of customer.discussions) discussion.readAt = today;
  for (const notification of customer.notifications) Object.assign(notification, { viewed: true, read: true });
};
