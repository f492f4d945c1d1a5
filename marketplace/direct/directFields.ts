import type { Context } from 'hono';
import type { Frequency } from '../../store/actions/direct';
import { type Env, Refusal, signedIn } from '../server/protocol';
import { WEEKDAYS } from './directPayments';
import { BOUNDS, type Work } from './directPricing';
import { hasFailedPayments, relationOf } from './directRelation';

const { price_per_hour_min, price_per_hour_max, monthly_nb_hours_max } = BOUNDS;

export const relationIn = (c: Context<Env>) => {
  const customer = signedIn(c);
  return { customer, relation: relationOf(customer, c.req.param('id')) };
};

/** For requests that change a relation: refuses one that has ended. */
export const runningRelationIn = (c: Context<Env>) => {
  const found = relationIn(c);
  if (found.relation.state === 'inactive') throw new Refusal('Cet abonnement est terminé');
  return found;
};

/** For requests that change how a relation is paid: one that has ended may still owe something. */
export const payableRelationIn = (c: Context<Env>) => {
  const found = relationIn(c);
  return hasFailedPayments(found.relation) ? found : runningRelationIn(c);
};

/** In a query string, numbers arrive as strings. */
export const readWork = (c: Context<Env>, sent: Partial<Record<keyof Work, unknown>> = c.var.fields): Work => {
  const work = { nb_hours: Number(sent.nb_hours), price_per_hour: Number(sent.price_per_hour) };
  if (!(work.nb_hours >= 0 && work.nb_hours <= monthly_nb_hours_max)) {
    throw new Refusal({ nb_hours: `Choisissez ${monthly_nb_hours_max} heures au maximum` });
  }
  if (!(work.price_per_hour >= price_per_hour_min && work.price_per_hour <= price_per_hour_max)) {
    const fault = `Le taux horaire doit être compris entre ${price_per_hour_min} € et ${price_per_hour_max} €`;
    throw new Refusal({ price_per_hour: fault });
  }
  return work;
};

/** What is agreed for every week or month. A single payment may leave these bounds, for an absence. */
export const readAgreedWork = (c: Context<Env>, frequency: Frequency, sent?: Parameters<typeof readWork>[1]) => {
  const work = readWork(c, sent);
  const [min, max] = [BOUNDS[`${frequency}_nb_hours_min`], BOUNDS[`${frequency}_nb_hours_max`]];
  if (work.nb_hours < min || work.nb_hours > max) {
    throw new Refusal({ nb_hours: `Choisissez entre ${min} et ${max} heures` });
  }
  return work;
};

export const readPaymentDay = (c: Context<Env>, frequency: Frequency) => {
  const { weekly_payment_day, monthly_payment_day } = c.var.fields;
  if (frequency === 'weekly' && WEEKDAYS.includes(String(weekly_payment_day))) {
    return { weekly_payment_day: String(weekly_payment_day), monthly_payment_day: null };
  }
  const day = Number(monthly_payment_day);
  if (frequency === 'monthly' && Number.isInteger(day) && day >= 1 && day <= 31) {
    return { weekly_payment_day: null, monthly_payment_day: day };
  }
  throw new Refusal({ [`${frequency}_payment_day`]: 'Choisissez un jour de paiement' });
};

/** The IBAN checksum: first four characters moved to the end, letters as numbers, modulo 97 must be 1. */
export const readIban = (c: Context<Env>) => {
  const iban = String(c.var.fields.iban ?? '')
    .replace(/\s/g, '')
    .toUpperCase();
  const digits = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, (letter) => String(parseInt(letter, 36)));
  if (!/^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/.test(iban) || BigInt(digits) % 97n !== 1n) {
    throw new Refusal({ iban: "Cet IBAN n'est pas valide" }, 422, { must_reset_mandate: true });
  }
  return `${iban.slice(0, 4)} •••• ${iban.slice(-3)}`;
};
