import type { OfferPricing } from '../../store/actions/offers';
import type { WalletTransaction } from '../../store/actions/wallet';
import type { Customer } from '../customers/customer';
import { payslip, planInvoice } from '../direct/directPapers';
import { PLAN_NAMES } from '../direct/directPricing';
import { priceOf, servicesText } from '../direct/directRelation';
import type { Relation } from '../direct/records';
import { paperUrl } from '../files/documents';
import { publicJobber } from '../jobbers/jobbers';
import { isRateable, ratingAnswer } from '../jobs/jobAnswer';
import { offerOf } from '../jobs/offers';
import { dateText, hoursText, longDay } from '../server/calendar';
import { amountIn, toCents } from '../server/money';
import { Refusal } from '../server/protocol';

const offerDetails = (customer: Customer, id: number) => {
  const offer = offerOf(customer, id);
  const { job, jobber, booking, hours, state, paidAt, canceledAt } = offer;
  if (!booking) throw new Refusal("Cette transaction n'existe plus", 404);
  const paid = (name: keyof OfferPricing) => toCents(booking.pricing[name] + (booking.extra?.pricing[name] ?? 0));
  const price_informations = {
    jobber_price: paid('price'),
    taxes: paid('taxes'),
    fees: paid('fees'),
    voucher_code: offer.voucher,
    voucher_amount: paid('voucher'),
    fees_discount: paid('fees_discount'),
  };
  const { jobber_price, taxes, fees, voucher_amount } = price_informations;
  const total = toCents(jobber_price + taxes + fees - voucher_amount);
  const invoice = {
    title: `Facture du ${dateText(paidAt ?? booking.at)}`,
    lines: [
      ['Client', `${customer.details.first_name} ${customer.details.last_name}`],
      ['Prestataire', jobber.first_name],
      ['Service', job.title],
      ['Rémunération du prestataire', amountIn(customer.country, jobber_price)],
      ['Charges sociales', amountIn(customer.country, taxes)],
      ['Frais de service', amountIn(customer.country, fees)],
      ...(voucher_amount ? [['Code promo', amountIn(customer.country, -voucher_amount)]] : []),
      ['Total', amountIn(customer.country, total)],
    ] as [string, string][],
  };
  const extraHours = booking.extra?.hours;
  return {
    id,
    title: job.title,
    total,
    jobber: publicJobber(jobber),
    additional_informations: {
      state: state === 'canceled' ? 'canceled' : 'paid',
      job_title: job.title,
      job_id: job.id,
      job_date: longDay(job.date),
      initial_duration: hoursText(hours),
      cancellation_date: canceledAt && dateText(canceledAt),
      extra_duration: extraHours && hoursText(extraHours),
      total_duration: extraHours && hoursText(hours + extraHours),
      payment_date: dateText(paidAt ?? booking.at),
    },
    price_informations,
    payment_informations: {
      cesu: paid('cesu'),
      wallet: paid('wallet'),
      price_paid: paid('total'),
      payment_method: booking.paymentMethod,
    },
    documents: [{ name: 'Facture', url: paperUrl(invoice) }],
    refund_informations: { reserved_amount: total, fees: 0 },
    rate: ratingAnswer(customer, offer),
    rateable: isRateable(customer, offer),
  };
};

const informationsOf = (relation: Relation, paidAt: number | null) => ({
  state: 'paid',
  job_title: servicesText(relation),
  job_id: relation.id,
  payment_date: paidAt && dateText(paidAt),
  jobber: relation.jobber.first_name,
});

const salaryDetails = (customer: Customer, id: number) => {
  for (const relation of customer.relations) {
    const salary = relation.salaries.find((one) => one.id === id);
    if (!salary) continue;
    const { total_price, jobber_price, taxes } = salary.price ?? priceOf(customer, relation, salary);
    const { cesu, iban, visa_mastercard } = salary.paid;
    return {
      id,
      total: total_price,
      jobber: relation.jobber,
      additional_informations: {
        ...informationsOf(relation, salary.paidAt),
        duration: hoursText(salary.nb_hours),
      },
      price_informations: { jobber_price, taxes, fees: 0 },
      payment_informations: { cesu, price_paid: toCents(iban + visa_mastercard), payment_method: 'visa_mastercard' },
      documents: [{ name: 'Bulletin de salaire', url: payslip(customer, relation, salary) }],
    };
  }
};

const planDetails = (customer: Customer, id: number) => {
  for (const relation of customer.relations) {
    const payment = relation.planPayments.find((one) => one.id === id);
    if (!payment) continue;
    const title = `Abonnement ${PLAN_NAMES[payment.plan]}`;
    return {
      id,
      title,
      total: payment.price,
      additional_informations: informationsOf(relation, payment.paidAt),
      price_informations: { label: title, price: payment.price },
      payment_informations: { cesu: 0, price_paid: payment.price, payment_method: 'visa_mastercard' },
      documents: [{ name: 'Facture', url: planInvoice(customer, payment) }],
    };
  }
};

/** All that the customer may want to know of a movement in the wallet. */
export const transactionDetails = (customer: Customer, type: WalletTransaction['type'], id: number) => {
  const details =
    (type === 'offer' && offerDetails(customer, id)) ||
    (type === 'direct_payment' && salaryDetails(customer, id)) ||
    (type === 'subscription_payment' && planDetails(customer, id));
  if (!details) throw new Refusal("Cette transaction n'existe plus", 404);
  return details;
};
