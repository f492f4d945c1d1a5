import { t } from '../services/localizer';
import { navigate } from '../services/navigation';
import { BROWSER_INFOS } from '../services/phone/browserInfos';
import { filePart } from '../services/platform/filePart';
import type { Answer, Fields } from '../store/actions';
import type { DirectRequests, DirectWizardData } from '../store/actions/direct';
import { pageAfter } from '../store/pages';
import { get, mustHave, mustLieAhead, post, put } from './Api';
import type { Rows, Tools } from './row';

type Contract = Fields<'ADD_KAVORO_DIRECT_EMPLOYMENT_CONTRACT'>;

const contractForm = async ({ document, onlyPdf, ...terms }: Contract) => {
  const form = new FormData();
  if (document) {
    form.append('attachment', ...(await filePart(document.uri, { name: document.name, type: 'application/pdf' })));
  }
  if (onlyPdf) return form;
  const texts = {
    kind: terms.kind,
    duration: terms.duration,
    start_date: terms.date,
    probation: terms.probation,
    new_contract: terms.newContract,
    probation_weeks: terms.probationWeeks,
  };
  for (const [name, value] of Object.entries(texts)) if (value !== undefined) form.append(name, String(value));
  return form;
};

/** Going back from the success page must find no button that sends the contract again. */
const CONTRACT_FLOW = [
  'KavoroDirectAddEmploymentContractOnboarding',
  'KavoroDirectAddEmploymentContractStep1',
  'KavoroDirectAddEmploymentContractStep2',
  'KavoroDirectAddEmploymentContractStep4',
  'KavoroDirectAddEmploymentContract',
  'KavoroDirectEmploymentContractDetails',
] as const;

type PageRequest = Fields<'GET_KAVORO_DIRECT_PAYMENT'>;

/** The page of a relation's list to ask for: the first one again, or the next. */
const pageOf = (
  list: 'payments' | 'subscriptions' | 'history',
  { relationId, reset }: PageRequest,
  { state }: Tools,
) => {
  const stored = state().direct[list][relationId];
  return { page: pageAfter(reset ? 0 : stored?.page, stored?.total_pages ?? null) };
};
const echoPage = ({ relationId, reset }: PageRequest) => ({ relationId, reset });

/** What a new relation can be, what it costs, and how it can be paid. */
export const getWizardData = () => mustHave('plans', get<DirectWizardData>('/direct/new'));

/** For comparing: a keyboard adds blanks and capitals that the server may not keep. */
const plainName = (person?: { first_name?: string | null }) => person?.first_name?.replace(/\s/g, '').toLowerCase();

/**
 * The relation that an earlier press has created, though its answer was lost or the bank's page was left too soon:
 * another activation would charge for a second one.
 */
const activatedEarlier = async ({ put, state }: Tools) => {
  const { data } = await get<Answer<'GET_KAVORO_DIRECT_RELATION'>>('/direct');
  const relations = data.data.ongoing ?? [];
  const { earlierRelations, selectedJobber, externalJobber } = state().direct.flow;
  if (!earlierRelations) {
    put({ type: 'SAVE_KAVORO_DIRECT_FLOW_DATA', data: { earlierRelations: relations.map(({ id }) => id) } });
    return;
  }
  return relations.find(
    ({ id, jobber }) =>
      !earlierRelations.includes(id) &&
      (selectedJobber ? jobber.id === selectedJobber.id : plainName(jobber) === plainName(externalJobber)),
  );
};

export const direct: Rows<keyof DirectRequests> = {
  ACTIVATE_RELATION: {
    toast: { error: true },
    payment: true,
    before: async ({ params, checkTerms }, tools) => {
      await mustLieAhead(params.first_payment_date);
      const relation = await activatedEarlier(tools);
      // A relation that exists may have used up its voucher: its terms would look changed.
      if (!relation) await checkTerms();
      return relation && { relation_id: relation.id };
    },
    send: ({ params }) => post('/direct', params),
  },
  ADD_KAVORO_DIRECT_EMPLOYMENT_CONTRACT: {
    toast: { error: true },
    send: async (contract) =>
      (contract.onlyPdf ? put : post)(`/direct/${contract.relationId}/contracts`, await contractForm(contract)),
    after: (_, { relationId, newContract, document }, { stillShows, close, put }) => {
      const terminated = Boolean(newContract || document);
      const leadsOn = stillShows();
      put({ type: 'GET_KAVORO_DIRECT_RELATION_DATA', relationId, afterChange: leadsOn ? 'drop' : 'keep' });
      if (leadsOn) navigate('KavoroDirectAddEmploymentContractSuccess', { relationId, terminated });
      else {
        const success = t(`kavoroDirect.contract.contractSaved${terminated ? '' : '2'}`);
        put({ type: 'DISPATCH_SUCCESS', success });
      }
      close(...CONTRACT_FLOW);
    },
  },
  GET_KAVORO_DIRECT_RELATION: { toast: { error: true }, send: () => get('/direct') },
  GET_KAVORO_DIRECT_RELATION_DATA: {
    toast: { error: true },
    send: ({ relationId }) => get(`/direct/${relationId}`),
    echo: ({ relationId }) => ({ relationId }),
  },
  GET_KAVORO_DIRECT_PAYMENT: {
    toast: { error: true },
    send: (asked, tools) => get(`/direct/${asked.relationId}/payments`, pageOf('payments', asked, tools)),
    echo: echoPage,
  },
  GET_KAVORO_DIRECT_SUBSCRIPTIONS: {
    send: (asked, tools) =>
      get(`/direct/${asked.relationId}/payments/subscription_payments`, pageOf('subscriptions', asked, tools)),
    echo: echoPage,
  },
  GET_KAVORO_DIRECT_HISTORY: {
    send: (asked, tools) => get(`/direct/${asked.relationId}/actions`, pageOf('history', asked, tools)),
    echo: echoPage,
  },
  CLOSE_RELATION: {
    toast: { error: true, success: 'alert.closeRelation' },
    send: ({ relationId, description }) => put(`/direct/${relationId}/cancel`, { cancel_reason: description }),
    echo: ({ relationId }) => ({ relationId }),
    after: (_, { relationId }, { stillShows, close }) => {
      if (stillShows()) navigate('KavoroDirectMyRelation', { relationId });
      close('KavoroDirectCancelRelation');
    },
  },
  EDIT_RELATION: {
    send: ({ relationId, params }) => put(`/direct/${relationId}`, params),
    echo: ({ relationId }) => ({ relationId }),
    goBack: true,
  },
  GET_MANAGE_RELATION_INFOS: {
    send: ({ relationId }) => get(`/direct/${relationId}/edit`),
    echo: ({ relationId }) => ({ relationId }),
  },
  CHANGE_SAVED_PAYMENT: {
    busy: 'changeKavoroPayment',
    toast: { success: 'alert.changeSavedPayment' },
    send: ({ relationId, paymentType }) =>
      put(`/direct/${relationId}/update_payment_method`, { payment_method: paymentType }),
    echo: ({ relationId, paymentType }) => ({ relationId, paymentMethod: paymentType }),
  },
  ADD_NEW_IBAN: {
    busy: 'changeKavoroPayment',
    send: ({ relationId, iban }) => put(`/direct/${relationId}/update_iban`, { iban }),
  },
  ADD_NEW_CREDIT_CARD: {
    busy: 'changeKavoroPayment',
    send: ({ relationId, cardId }) =>
      put(`/direct/${relationId}/update_credit_card`, { token: cardId, browserInfo: BROWSER_INFOS }),
  },
  CHANGE_PAYMENT_DAY: {
    toast: { error: true },
    send: ({ relationId, weekly_payment_day, monthly_payment_day }) =>
      put(`/direct/${relationId}/update_payment_day`, { weekly_payment_day, monthly_payment_day }),
    echo: ({ relationId, weekly_payment_day, monthly_payment_day }) => ({
      relationId,
      weekly_payment_day,
      monthly_payment_day,
    }),
  },
};
