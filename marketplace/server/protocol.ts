import type { Context, ErrorHandler, MiddlewareHandler } from 'hono';
import { cors } from 'hono/cors';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Database } from './database';

export interface Env {
  Variables: {
    database: Database;
    /** The request's fields, from the query or the body. */
    fields: Record<string, unknown>;
  };
}

/** Thrown wherever the marketplace says no: with one text, or with a text for each field at fault. */
export class Refusal extends Error {
  readonly faults: Record<string, string>;

  constructor(
    reason: string | Record<string, string>,
    readonly status: ContentfulStatusCode = 422,
    readonly data?: object,
  ) {
    super(typeof reason === 'string' ? reason : Object.values(reason)[0]);
    this.faults = typeof reason === 'string' ? {} : reason;
  }
}

/** Wraps a payload in the envelope, turning the paths of pictures, documents and pages into absolute URLs. */
export const answer = <Payload extends object>(c: Context<Env>, payload?: Payload) => {
  const { origin } = new URL(c.req.url);
  const addressed = (_: string, value: unknown) =>
    typeof value === 'string' && /^\/(pictures|documents|information|site\.[a-z]+)\//.test(value)
      ? origin + value
      : value;
  return c.body(JSON.stringify({ data: payload ?? {} }, addressed), 200, { 'Content-Type': 'application/json' });
};

export const refusing: ErrorHandler<Env> = (error, c) => {
  if (!(error instanceof Refusal)) console.error(error);
  const { message, faults, status, data } =
    error instanceof Refusal ? error : new Refusal('Une erreur est survenue, réessayez plus tard', 500);
  const errors = Object.entries(faults).map(([field, fault]) => ({ [field]: fault }));
  return c.json({ errors, error_message: message, data }, status);
};

export const crossOrigin = cors({
  origin: (origin) => origin,
  allowHeaders: ['Admin', 'Api-token', 'Api-version', 'Authorization', 'Content-Type'],
  credentials: true,
  maxAge: 600,
});

const bodyOf = async ({ req }: Context): Promise<object> => {
  if (req.header('Content-Type')?.includes('form')) return req.parseBody();
  const text = await req.text();
  try {
    return text ? JSON.parse(text) : {};
  } catch {
    throw new Refusal('Cette requête est illisible', 400);
  }
};

export const readFields: MiddlewareHandler<Env> = async (c, next) => {
  c.set('fields', { ...c.req.query(), ...(await bodyOf(c)) });
  await next();
};

export const askForAppHeaders: MiddlewareHandler<Env> = async (c, next) => {
  for (const name of ['Api-token', 'Api-version']) {
    if (!c.req.header(name)) throw new Refusal(`Il manque l'en-tête ${name}`, 400);
  }
  await next();
};

export const isStaff = (c: Context<Env>) => {
  const id = c.req.header('Admin');
  return [...c.var.database.customers].some((customer) => customer.staff && String(customer.id) === id);
};

/** The customer whose token came with the request, if any. */
export const customerOf = (c: Context<Env>) =>
  c.var.database.sessions.get(/^Token (.+)/.exec(c.req.header('Authorization') ?? '')?.[1] ?? '');

/** The customer to answer. Staff sends a customer's token beside its own id, and is answered as that customer. */
export const signedIn = (c: Context<Env>) => {
  const customer = customerOf(c);
  if (!customer || (c.req.header('Admin') && !isStaff(c))) {
    throw new Refusal('Votre session a expiré, reconnectez-vous', 401);
  }
  return customer;
};

/** An empty success, for requests that the stand-in doesn't store. */
export const acknowledge = (c: Context<Env>) => {
  signedIn(c);
  return answer(c);
};
