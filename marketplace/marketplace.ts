import { Hono } from 'hono';
import { createControls } from './controls';
import { createDatabase } from './database';
import { fillWithDemo } from './demo';
import { askForAppHeaders, crossOrigin, type Env, Refusal, readFields, refusing } from './protocol';
import { account } from './routes/account';
import { files } from './routes/files';
import { home } from './routes/home';
import { notices } from './routes/notices';
import { profile } from './routes/profile';
import { signIn } from './routes/signIn';
import { site } from './routes/site';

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
  for (const routes of [files, site, controls]) marketplace.route('/', routes);

  marketplace.use(readFields, control, askForAppHeaders);
  for (const routes of [signIn, account, profile, home, notices]) marketplace.route('/', routes);

  // Not a 404: that would send the app back to its home page.
  marketplace.all('*', ({ req }) => {
    throw new Refusal(`Le serveur de développement ne répond pas encore à ${req.method} ${req.path}`, 501);
  });
  return marketplace;
};
