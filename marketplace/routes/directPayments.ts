import { type Context, Hono } from 'hono';
import type { Answer } from '../../store/actions';
import type { DirectPayment, SubscriptionPayment } from '../../store/actions/direct';
import { readAgreedWork, readWork, relationIn } from '../direct/directFields';
import { payslip, planInvoice } from '../direct/directPapers';
import { changeTerms, isToCome } from '../direct/directPayments';
import { BOUNDS, contributionsOf, PLAN_NAMES, PLAN_PRICES } from '../direct/directPricing';
import { hasFailed, note, priceOf } from '../direct/directRelation';
import { dateText, dayOf } from '../server/calendar';
import { flag, read } from '../server/fields';
import { pageOf } from '../server/pages';
import { answer, type Env, Refusal, signedIn } from '../server/protocol';

/** A year of them. */
const PLAN_PAYMENTS_A_PAGE = 12;

const salaryIn = (c: Context<Env>) => {
  const { customer, relation } = relationIn(c);
  const salary = relation.salaries.find(({ id }) => id === Number(c.req.param('payment')));
  if (!salary) throw new Refusal("Ce paiement n'existe plus");
  return { customer, relation, salary };
};

/** What a customer pays for the people who work at the customer's home. */
export const directPayments = new Hono<Env>()
  .get('/users/simulate_taxes', (c) => answer(c, contributionsOf(readWork(c), signedIn(c).details.tax_deduction)))
  .get('/direct/:id/simulate_pricing', (c) => {
    const { customer, relation } = relationIn(c);
    return answer(c, priceOf(customer, relation, readWork(c)));
  })

  .get('/direct/:id/payments', (c) => {
    const { customer, relation } = relationIn(c);
    const { jobber, salaries } = relation;
    const toCome = salaries.filter(isToCome);
    const past = salaries.filter((salary) => !isToCome(salary)).reverse();
    const { items, count } = pageOf(c, [...toCome, ...past]);
    return answer<Answer<'GET_KAVORO_DIRECT_PAYMENT'>>(c, {
      direct_payments: items.map((salary): DirectPayment => {
        const { id, payment_date, state } = salary;
        const { total_price } = salary.price ?? priceOf(customer, relation, salary);
        return { id, payment_date, state, total_price, editable: isToCome(salary) };
      }),
      has_payments_failed: salaries.some(hasFailed),
      jobber: { first_name: jobber.first_name, avatar: jobber.avatar },
      ...count,
    });
  })
  .get('/direct/:id/payments/:payment{\\d+}/edit', (c) => {
    const { customer, relation, salary } = salaryIn(c);
    const { nb_hours, price_per_hour } = salary;
    const { frequency, urssaf } = relation;
    return answer(c, {
      ...BOUNDS,
      // Zero hours is allowed, for an absence.
      weekly_nb_hours_min: 0,
      monthly_nb_hours_min: 0,
      ...{ nb_hours, price_per_hour, frequency, urssaf },
      ...priceOf(customer, relation, salary),
    });
  })
  .put('/direct/:id/payments/:payment{\\d+}', (c) => {
    const { customer, relation, salary } = salaryIn(c);
    const { update_future_payments } = read(c, { update_future_payments: flag });
    const work = readWork(c);
    if (!isToCome(salary)) throw new Refusal('Ce paiement a déjà eu lieu');
    if (update_future_payments) readAgreedWork(c, relation.frequency);
    Object.assign(salary, work);
    if (update_future_payments) {
      Object.assign(relation, work);
      changeTerms(relation.salaries.slice(relation.salaries.indexOf(salary)), work);
    }
    note(customer, relation, `Paiement du ${dateText(salary.payment_date)} modifié`, 'direct_payments', salary.id);
    return answer(c);
  })
  .get('/direct/:id/payments/:payment{\\d+}', (c) => {
    const { customer, relation, salary } = salaryIn(c);
    const { state, payment_date, paidAt, nb_hours, price_per_hour, paid } = salary;
    const { total_price, jobber_price, taxes } = salary.price ?? priceOf(customer, relation, salary);
    return answer(c, {
      ...{ state, nb_hours, price_per_hour, jobber_price, taxes },
      invoice_url: paidAt && payslip(customer, relation, salary),
      jobber: relation.jobber,
      services: relation.services,
      amount: total_price,
      payment_date: dateText(payment_date),
      paid_date: paidAt && dateText(paidAt),
      paid_cesu_amount: paid.cesu,
      paid_iban_amount: paid.iban,
      paid_visa_mastercard_amount: paid.visa_mastercard,
    });
  })

  .get('/direct/:id/payments/subscription_payments', (c) => {
    const { relation } = relationIn(c);
    const { planPayments, plan, nextBilling, state } = relation;
    const { items, count } = pageOf(c, planPayments.toReversed(), PLAN_PAYMENTS_A_PAGE);
    return answer<Answer<'GET_KAVORO_DIRECT_SUBSCRIPTIONS'>>(c, {
      subscription_payments: items.map(({ paidAt, ...payment }): SubscriptionPayment => payment),
      next_subscription_payment:
        state === 'active' ? { billing_date: nextBilling, plan, price: PLAN_PRICES[plan] } : null,
      has_payments_failed: planPayments.some(hasFailed),
      ...count,
    });
  })
  .get('/direct/:id/payments/subscription_payments/:payment', (c) => {
    const { customer, relation } = relationIn(c);
    const payment = relation.planPayments.find(({ id }) => id === Number(c.req.param('payment')));
    if (!payment) throw new Refusal("Ce paiement n'existe plus");
    const { state, plan, price, billing_date, paidAt } = payment;
    return answer(c, {
      state,
      invoice_url: paidAt && planInvoice(customer, payment),
      title: `Facture du ${dateText(billing_date)}`,
      plan: `Abonnement ${PLAN_NAMES[plan]}`,
      amount: price,
      billing_date: dateText(billing_date),
      succeeded_at: paidAt && dayOf(paidAt),
    });
  });
