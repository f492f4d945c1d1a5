import { Hono } from 'hono';
import type { Answer } from '../../store/actions';
import type { BannerKey } from '../../store/actions/home';
import { countersOf } from '../customers/counters';
import { type Customer, hasTaxCredit } from '../customers/customer';
import { remindersOf } from '../customers/reminders';
import { vipStatus } from '../customers/vipStatus';
import { crossSellsFor, hasMoveAhead, topCategories } from '../jobs/categories';
import { answer, type Env, signedIn } from '../server/protocol';
import { balancesOf } from '../wallet/wallet';

const bannersFor = (customer: Customer): BannerKey[] => [
  ...(customer.jobs.length ? [] : (['first_time'] as const)),
  ...(hasTaxCredit(customer) ? (['taxes', 'cesu'] as const) : []),
  'referral',
  'share_on_social_networks',
];

const forVisitors: Answer<'GET_HOME_DATA'> = {
  notifications_count: 0,
  messages_count: 0,
  total_unread_ticket_messages: 0,
  reminders: [],
  // Nothing that only France has: the app doesn't say where a visitor lives.
  banners: ['first_time'],
  priority_banners: [],
  top_categories: topCategories,
  wallet_amount: 0,
};

export const home = new Hono<Env>().get('/home', (c) => {
  // Without a token, the caller is a visitor.
  if (!c.req.header('Authorization')) return answer(c, forVisitors);
  const customer = signedIn(c);
  const { details, avatar, wallet } = customer;
  return answer<Answer<'GET_HOME_DATA'>>(c, {
    ...countersOf(customer),
    reminders: remindersOf(customer),
    banners: bannersFor(customer),
    priority_banners: hasMoveAhead(customer) ? ['moving_boxes'] : [],
    top_categories: topCategories,
    cross_sells: crossSellsFor(customer),
    first_name: details.first_name,
    avatar,
    wallet_amount: balancesOf(wallet).wallet_amount,
    vip_status: vipStatus(customer),
  });
});
