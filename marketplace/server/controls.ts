import { type Context, Hono, type MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Answer } from '../../store/actions';
import { customerOf, type Env, Refusal } from './protocol';

/** The next answers of a path fail; with an e-mail address, only those to that customer. */
interface Failure {
  path: string;
  status: ContentfulStatusCode;
  times?: number;
  email?: string;
}

interface Received {
  method: string;
  path: string;
  headers: string[];
  fields: object;
}

const KEPT_REQUESTS = 200;
const SECRETS = /password|token|apple_id|secure_code/;

const withoutSecrets = (name: string, value: unknown) => {
  if (SECRETS.test(name) && value) return '***';
  return value instanceof File ? { name: value.name, type: value.type, size: value.size } : value;
};

const customerNamed = (c: Context<Env>, email: string) => {
  const customer = c.var.database.customerWith(email);
  if (!customer) throw new Refusal({ email: "Aucun compte n'existe avec cette adresse e-mail" });
  return customer;
};

/** What tests and developers ask of this stand-in. No other marketplace has these paths, so the app never uses them. */
export const createControls = () => {
  let failures: Failure[] = [];
  let requests: Received[] = [];

  const routes = new Hono<Env>()
    .post('/stand-in/version', async (c) => {
      const version = await c.req.json<Partial<Answer<'GET_API_VERSION'>>>();
      c.var.database.version = { new_version_available: false, must_clear_data: false, ...version };
      return c.json(c.var.database.version);
    })
    .post('/stand-in/fail', async (c) => {
      failures.push({ times: 1, ...(await c.req.json<Failure>()) });
      return c.json(failures);
    })
    .post('/stand-in/expire', async (c) => {
      const { email } = await c.req.json<{ email: string }>();
      c.var.database.endSessions(customerNamed(c, email));
      return c.json({});
    })
    /** A customer's time jumps ahead, with all that would have happened meanwhile. */
    .post('/stand-in/skip', async (c) => {
      const { email, seconds } = await c.req.json<{ email: string; seconds: number }>();
      customerNamed(c, email).clock.moveOn(seconds);
      return c.json({});
    })
    .get('/stand-in/requests', (c) => c.json(requests));

  /** Notes every request that the app sends, and fails those that should. */
  const control: MiddlewareHandler<Env> = async (c, next) => {
    const { method, path } = c.req;
    const { fields } = c.var;
    const received = { method, path, headers: Object.keys(c.req.header()), fields };
    requests = [...requests, JSON.parse(JSON.stringify(received, withoutSecrets))].slice(-KEPT_REQUESTS);

    // A failure without an address is everybody's.
    const callers = [undefined, fields.email, customerOf(c)?.details.email];
    const failure = failures.find((one) => one.path === path && callers.includes(one.email));
    if (failure?.times) {
      failure.times -= 1;
      failures = failures.filter(({ times }) => times);
      throw new Refusal('Le service est momentanément indisponible', failure.status);
    }
    await next();
  };

  return { routes, control };
};
