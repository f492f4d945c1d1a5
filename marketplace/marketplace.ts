import { Hono } from 'hono';
import { fillWithDemo } from './demo/demo';
import { account } from './routes/account';
import { direct } from './routes/direct';
import { directPayments } from './routes/directPayments';
import { directSetUp } from './routes/directSetUp';
import { discussions } from './routes/discussions';
import { documents } from './routes/documents';
import { files } from './routes/files';
import { help } from './routes/help';
import { home } from './routes/home';
import { jobComments } from './routes/jobComments';
import { jobForm } from './routes/jobForm';
import { jobs } from './routes/jobs';
import { notices } from './routes/notices';
import { notifications } from './routes/notifications';
import { offers } from './routes/offers';
import { cardRegistration, paymentProvider } from './routes/payments';
import { profile } from './routes/profile';
import { ratings } from './routes/ratings';
import { referrals } from './routes/referrals';
import { signIn } from './routes/signIn';
import { site } from './routes/site';
import { support } from './routes/support';
import { wallet } from './routes/wallet';
import { createControls } from './server/controls';
import { createDatabase } from './server/database';
import { askForAppHeaders, crossOrigin, customerOf, type Env, Refusal, readFields, refusing } from './server/protocol';

/** A marketplace of its own, filled with the demo people. Tests call its `request`, index.ts gives it a port. */
export const createMarketplace = () => {
  const database = createDatabase();
  fillWithDemo(database);
  const { routes: controls, control } = createControls();

  const marketplace = new Hono<Env>();
  marketplace.onError(refusing);
  marketplace.use(crossOrigin, async (c, next) => {
    c.set('database', database);
    await next();
  });
  for (const routes of [files, documents, site, controls]) marketplace.route('/', routes);

  marketplace.use(readFields, control);
  marketplace.route('/', paymentProvider);

  marketplace.use(askForAppHeaders, async (c, next) => {
    customerOf(c)?.clock.catchUp();
    await next();
  });
  const subjects = [
    ...[signIn, account, profile, home, notices, notifications],
    ...[jobForm, jobs, jobComments, discussions, offers, ratings, cardRegistration],
    ...[wallet, directSetUp, direct, directPayments, support, help, referrals],
  ];
  for (const routes of subjects) marketplace.route('/', routes);

  // Not a 404: that would send the app back to its home page.
  marketplace.all('*', ({ req }) => {
    throw new Refusal(`Le serveur de développement ne répond pas encore à ${req.method} ${req.path}`, 501);
  });
  return marketplace;
};
