import type {
  DirectAction,
  DirectPaymentState,
  DirectPlan,
  DirectRelation,
  DirectSettings,
  EmploymentContract,
} from '../../store/actions/direct';
import type { Customer } from '../customers/customer';
import { articles } from '../help/helpCentre';
import { Refusal } from '../server/protocol';
import type { DiscussionRecord } from '../server/records';
import { BOUNDS, PLAN_PRICES, salaryOf, type Work } from './directPricing';

export interface Salary extends Work {
  id: number;
  payment_date: string;
  state: DirectPaymentState;
  /** Settled with the payment: what changes later leaves it as it was. */
  price: ReturnType<typeof salaryOf> | null;
  paidAt: number | null;
  paid: { cesu: number; iban: number; visa_mastercard: number };
}

export interface PlanPayment {
  id: number;
  billing_date: string;
  plan: DirectPlan;
  price: number;
  state: DirectPaymentState;
  paidAt: number | null;
}

type Terms = Pick<
  DirectRelation,
  | 'jobber'
  | 'services'
  | 'frequency'
  | 'nb_hours'
  | 'price_per_hour'
  | 'weekly_payment_day'
  | 'monthly_payment_day'
  | 'address'
  | 'plan'
  | 'cesu'
> &
  Pick<DirectSettings, 'urssaf' | 'default_payment_method' | 'card_number' | 'mandate_iban'>;

/** The customer employs somebody, on these terms. */
export interface Relation extends Terms {
  id: number;
  state: 'active' | 'inactive';
  contract: EmploymentContract | null;
  /** An external jobber has none. */
  discussion: DiscussionRecord | null;
  /** By date; the last ones are still to come. */
  salaries: Salary[];
  /** By date. */
  planPayments: PlanPayment[];
  nextBilling: string;
  /** Newest first. */
  history: (Omit<DirectAction, 'date_time'> & { at: number })[];
}

export const relationOf = (customer: Customer, id: unknown) => {
  const relation = customer.relations.find((one) => one.id === Number(id));
  if (!relation) throw new Refusal("Cet abonnement n'existe plus", 404);
  return relation;
};

export const note = (
  customer: Customer,
  relation: Relation,
  title: string,
  redirection: DirectAction['redirection'] = null,
  redirection_id: number | null = null,
  url: string | null = null,
) => relation.history.unshift({ title, at: customer.clock.now(), redirection, redirection_id, url });

export const hasFailed = ({ state }: { state: DirectPaymentState }) => state === 'failed';
export const servicesText = ({ services }: Pick<Relation, 'services'>) =>
  services.map(({ translation }) => translation).join(', ');

export const priceOf = (customer: Customer, relation: Relation, work: Work = relation) =>
  salaryOf(work, relation.urssaf, customer.details.tax_deduction);

export const relationAnswer = (customer: Customer, relation: Relation): DirectRelation => {
  const { salaries, planPayments, nextBilling, history, discussion, ...terms } = relation;
  return {
    ...terms,
    ...BOUNDS,
    jobber_price: priceOf(customer, relation).jobber_price,
    plan_price: PLAN_PRICES[relation.plan],
    discussion_id: discussion?.id ?? null,
    has_payments_failed: [...salaries, ...planPayments].some(hasFailed),
    cesu_wallet: customer.wallet.cesu,
    contract_url: relation.contract?.url ?? null,
    faq_articles: articles('salary', 'directEmployment', 'taxCredit'),
  };
};

export const settingsAnswer = (customer: Customer, relation: Relation): DirectRelation & DirectSettings => {
  const { total_price, taxes } = priceOf(customer, relation);
  const { urssaf, default_payment_method, card_number, mandate_iban } = relation;
  const { first_name, last_name } = customer.details;
  return {
    ...relationAnswer(customer, relation),
    ...{ urssaf, default_payment_method, card_number, mandate_iban },
    payment_methods: ['visa_mastercard', 'iban'],
    total_price,
    taxes,
    first_name,
    last_name,
  };
};
