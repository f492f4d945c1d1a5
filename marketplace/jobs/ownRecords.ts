import type { Context } from 'hono';
import { type Env, signedIn } from '../server/protocol';
import { jobOf } from './jobs';
import { offerOf } from './offers';

export const ownJob = (c: Context<Env>) => {
  const customer = signedIn(c);
  return { customer, job: jobOf(customer, c.req.param('id')) };
};

export const ownOffer = (c: Context<Env>) => {
  const customer = signedIn(c);
  return { customer, offer: offerOf(customer, c.req.param('id')) };
};
