import { Hono } from 'hono';
import type { Answer } from '../../store/actions';
import { answer, type Env, signedIn } from '../protocol';
import { vipStatus } from '../vipStatus';

export const home = new Hono<Env>().get('/home', (c) => {
  const customer = signedIn(c);
  const { details, avatar, walletAmount, counters } = customer;
  return answer<Answer<'GET_HOME_DATA'>>(c, {
    ...counters,
    first_name: details.first_name,
    avatar,
    wallet_amount: walletAmount,
    vip_status: vipStatus(customer),
  });
});
