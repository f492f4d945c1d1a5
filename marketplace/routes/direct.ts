import { type Context, Hono } from 'hono';
import type { Answer } from '../../store/actions';
import type { DirectAction, EmploymentContract } from '../../store/actions/direct';
import type { Customer } from '../customers/customer';
import { readAgreedWork, readPaymentDay, relationIn, runningRelationIn } from '../direct/directFields';
import { contractPaper, payslip, planInvoice } from '../direct/directPapers';
import { changeTerms, endRelation, isToCome, moveSalaries } from '../direct/directPayments';
import { note, priceOf, relationAnswer, settingsAnswer } from '../direct/directRelation';
import type { Relation } from '../direct/records';
import { keepUpload, uploadUrl } from '../files/uploads';
import { dateText, momentText } from '../server/calendar';
import { oneOf, optional, read, text } from '../server/fields';
import { pageOf } from '../server/pages';
import { acknowledge, answer, type Env, Refusal, signedIn } from '../server/protocol';

const listed = (customer: Customer, relation: Relation) => {
  const { id, jobber, services, nb_hours, frequency, state } = relation;
  const { jobber_price } = priceOf(customer, relation);
  return { id, jobber, services, nb_hours, frequency, state, jobber_price };
};

const uploadedContract = (c: Context<Env>) => uploadUrl(keepUpload(c, /^application\/pdf$/));

const addContract = (customer: Customer, relation: Relation, contract: EmploymentContract) => {
  relation.contract = contract;
  const leadsTo = contract.url ? 'webview' : 'direct_relation';
  note(customer, relation, 'Contrat de travail enregistré', leadsTo, relation.id, contract.url);
};

/** The people whom a customer employs: what was agreed, and its papers. */
export const direct = new Hono<Env>()
  .get('/direct', (c) => {
    const customer = signedIn(c);
    const withState = (state: Relation['state']) =>
      customer.relations.filter((relation) => relation.state === state).map((relation) => listed(customer, relation));
    return answer<Answer<'GET_KAVORO_DIRECT_RELATION'>>(c, {
      ongoing: withState('active'),
      done: withState('inactive'),
      suggested_categories: [4001, 2001, 9001],
    });
  })
  .get('/direct/:id{\\d+}', (c) => {
    const { customer, relation } = relationIn(c);
    return answer<Answer<'GET_KAVORO_DIRECT_RELATION_DATA'>>(c, relationAnswer(customer, relation));
  })
  .get('/direct/:id/edit', (c) => {
    const { customer, relation } = relationIn(c);
    return answer<Answer<'GET_MANAGE_RELATION_INFOS'>>(c, settingsAnswer(customer, relation));
  })
  .put('/direct/:id{\\d+}', (c) => {
    const { customer, relation } = runningRelationIn(c);
    const { nb_hours, price_per_hour } = relation;
    const work = readAgreedWork(c, relation.frequency, { nb_hours, price_per_hour, ...c.var.fields });
    Object.assign(relation, work);
    // A single payment keeps what this request doesn't change.
    const changed = Object.entries(work).filter(([name]) => name in c.var.fields);
    changeTerms(relation.salaries.filter(isToCome), Object.fromEntries(changed));
    note(customer, relation, 'Conditions du service modifiées', 'direct_relation', relation.id);
    return answer<Answer<'EDIT_RELATION'>>(c, settingsAnswer(customer, relation));
  })
  .put('/direct/:id/update_payment_day', (c) => {
    const { customer, relation } = runningRelationIn(c);
    Object.assign(relation, readPaymentDay(c, relation.frequency));
    moveSalaries(customer, relation);
    note(customer, relation, 'Jour de paiement modifié', 'direct_relation', relation.id);
    return answer(c);
  })
  .put('/direct/:id/cancel', (c) => {
    const { customer, relation } = runningRelationIn(c);
    read(c, { cancel_reason: optional(text) });
    endRelation(customer, relation);
    return answer(c);
  })
  .post('/direct/:id/extra_rates', acknowledge)

  .post('/direct/:id/contracts', (c) => {
    const { customer, relation } = runningRelationIn(c);
    if (relation.jobber.external) throw new Refusal("Votre prestataire n'a pas encore rejoint Kavoro");
    const { fields } = c.var;
    const { kind, duration } = read(c, {
      kind: oneOf(['cdi'], 'Choisissez un type de contrat'),
      duration: oneOf<EmploymentContract['duration']>(['fixed', 'variable'], 'Choisissez une durée'),
    });
    const start_date = String(fields.start_date);
    if (!/^\d{4}-\d\d-\d\d$/.test(start_date)) throw new Refusal({ start_date: 'Choisissez une date de début' });
    const probation_weeks = fields.probation === 'true' ? Number(fields.probation_weeks) : null;
    const contract = { kind, duration, start_date, probation_weeks };
    if (fields.new_contract === 'true') {
      addContract(customer, relation, { ...contract, url: contractPaper(customer, relation, contract) });
    } else {
      addContract(customer, relation, { ...contract, url: fields.attachment ? uploadedContract(c) : null });
    }
    return answer(c);
  })
  .put('/direct/:id/contracts', (c) => {
    const { customer, relation } = relationIn(c);
    if (!relation.contract) throw new Refusal("Indiquez d'abord les conditions du contrat");
    addContract(customer, relation, { ...relation.contract, url: uploadedContract(c) });
    return answer(c);
  })

  .get('/direct/:id/actions', (c) => {
    const { relation } = relationIn(c);
    const { items, count } = pageOf(c, relation.history);
    const direct_actions = items.map(({ at, ...action }): DirectAction => ({ ...action, date_time: momentText(at) }));
    return answer<Answer<'GET_KAVORO_DIRECT_HISTORY'>>(c, { direct_actions, ...count });
  })
  .get('/direct/:id/documents', (c) => {
    const { customer, relation } = relationIn(c);
    const { contract, salaries, planPayments } = relation;
    const sections = [
      {
        title: 'Contrat de travail',
        documents: contract?.url ? [{ title: `Contrat du ${dateText(contract.start_date)}`, url: contract.url }] : [],
      },
      {
        title: 'Bulletins de salaire',
        documents: salaries
          .filter(({ paidAt }) => paidAt)
          .map((salary) => ({ title: dateText(salary.payment_date), url: payslip(customer, relation, salary) }))
          .reverse(),
      },
      {
        title: "Factures de l'abonnement",
        documents: planPayments
          .filter(({ paidAt }) => paidAt)
          .map((payment) => ({ title: dateText(payment.billing_date), url: planInvoice(customer, payment) }))
          .reverse(),
      },
    ];
    return answer(
      c,
      sections.filter(({ documents }) => documents.length),
    );
  });
