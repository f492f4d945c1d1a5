import type { Answer } from '../../store/actions';
import type { DirectAction, DirectPaymentState, DirectRelation, SalaryMethod } from '../../store/actions/direct';
import type { Customer } from '../customers/customer';
import { articles } from '../help/helpCentre';
import { Refusal } from '../server/protocol';
import { BOUNDS, PLAN_PRICES, salaryOf, type Work } from './directPricing';
import type { Relation } from './records';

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
export const hasFailedPayments = ({ salaries, planPayments }: Relation) =>
  [...salaries, ...planPayments].some(hasFailed);
export const servicesText = ({ services }: Pick<Relation, 'services'>) =>
  services.map(({ translation }) => translation).join(', ');

export const priceOf = (customer: Customer, relation: Relation, work: Work = relation) =>
  salaryOf(work, relation.urssaf, customer.details.tax_deduction);

export const relationAnswer = (customer: Customer, relation: Relation): DirectRelation => {
  const { salaries, planPayments, nextBilling, history, discussion, ...agreed } = relation;
  const { urssaf, default_payment_method, card_number, mandate_iban, ...terms } = agreed;
  return {
    ...terms,
    ...BOUNDS,
    jobber_price: priceOf(customer, relation).jobber_price,
    plan_price: PLAN_PRICES[relation.plan],
    discussion_id: discussion?.id ?? null,
    has_payments_failed: hasFailedPayments(relation),
    cesu_wallet: customer.wallet.cesu,
    contract_url: relation.contract?.url ?? null,
    faq_articles: articles(customer, 'salary', 'directEmployment', 'taxCredit'),
  };
};

/** A company pays by mandate alone, and only French accounts can be debited. */
export const salaryMethods = ({ company, country }: Customer): SalaryMethod[] => {
  if (country !== 'fr') return ['visa_mastercard'];
  return company ? ['iban'] : ['visa_mastercard', 'iban'];
};

/** The terms that can be changed, and how they are paid. It says nothing of the employee or of the papers. */
export const settingsAnswer = (customer: Customer, relation: Relation): Answer<'GET_MANAGE_RELATION_INFOS'> => {
  const { plan, frequency, nb_hours, price_per_hour, weekly_payment_day, monthly_payment_day } = relation;
  const { jobber_price, total_price, taxes } = priceOf(customer, relation);
  const { urssaf, default_payment_method, card_number, mandate_iban } = relation;
  const { first_name, last_name } = customer.details;
  return {
    ...BOUNDS,
    ...{ plan, frequency, nb_hours, price_per_hour, weekly_payment_day, monthly_payment_day },
    ...{ urssaf, default_payment_method, card_number, mandate_iban },
    payment_methods: salaryMethods(customer),
    plan_price: PLAN_PRICES[plan],
    jobber_price,
    total_price,
    taxes,
    first_name,
    last_name,
  };
};
