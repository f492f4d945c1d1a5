import { randomBytes } from 'node:crypto';
import type { Answer } from '../../store/actions';
import { type Customer, newCustomer, type SignUp } from '../customers/customer';
import { createPaymentProvider } from '../payments/cards';
import type { Confirmation } from '../payments/records';

type SocialPerson = Pick<Answer<'LOGIN_APPLE'>, 'email' | 'first_name' | 'last_name'>;

/** The marketplace's data, in memory. */
export const createDatabase = () => {
  const customers = new Set<Customer>();
  /** Login tokens, with the customer they let in. */
  const sessions = new Map<string, Customer>();
  let lastId = 0;

  const endSessions = (customer: Customer) => {
    for (const [token, owner] of sessions) if (owner === customer) sessions.delete(token);
  };

  return {
    customers,
    sessions,
    /** Apple tells who a person is only the first time. */
    applePeople: new Map<string, SocialPerson>(),
    uploads: new Map<string, File>(),
    /** The visitors' photos, until somebody posts a request with them. */
    jobPhotos: new Map<number, string>(),
    provider: createPaymentProvider(),
    /** By the last part of their page's address. */
    confirmations: new Map<string, Confirmation>(),
    version: {
      new_version_available: false,
      new_version_kind: null,
      must_clear_data: false,
    } as Answer<'GET_API_VERSION'>,

    customerWith: (email: string) =>
      [...customers].find(({ details }) => details.email.toLowerCase() === email.toLowerCase()),
    addCustomer: (signUp: SignUp) => {
      lastId += 1;
      const customer = newCustomer(lastId, signUp);
      customers.add(customer);
      return customer;
    },
    removeCustomer: (customer: Customer) => {
      endSessions(customer);
      customers.delete(customer);
    },
    startSession: (customer: Customer) => {
      const token = randomBytes(24).toString('base64url');
      sessions.set(token, customer);
      return token;
    },
    endSessions,
  };
};

export type Database = ReturnType<typeof createDatabase>;
