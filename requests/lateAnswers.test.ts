import { act } from '@testing-library/react-native';
import { goBack, navigate } from '../services/navigation';
import type { RouteName } from '../services/routes';
import type { Action } from '../store/actions';
import { selectToast } from '../store/alert';
import { store } from '../store/store';
import { demoRelation } from '../testing/demoRecords';
import { openRoutes, openScreen, settled } from '../testing/openScreen';
import { dispatch } from '../testing/signIn';
import { client } from './client';

const jobId = 7;
const offer = { id: 5, jobber: { first_name: 'Karim' } };

interface Case {
  page: RouteName;
  params?: object;
  /** Beside the parameters. */
  request: { type: string; [field: string]: unknown };
  told: string;
  /** The page keeps what was written, as it does under its success. */
  stays?: true;
}

const cases: Case[] = [
  {
    page: 'MyJobDetailsClose',
    params: { jobId },
    request: { type: 'CLOSE_JOB', reason: 'price_not_good' },
    told: 'Le job est annulé',
  },
  {
    page: 'ChangeDateHourFlow',
    params: { jobId },
    request: { type: 'CHANGE_DATE_AND_HOUR_FLOW' },
    told: 'Votre demande a bien été prise en compte',
  },
  {
    page: 'MyJobEditJobberCancel',
    params: { offer },
    request: { type: 'CANCEL_OFFER', offerId: offer.id, jobberFirstName: 'Karim' },
    told: 'La réservation de Karim a été annulée',
  },
  {
    page: 'KavoroDirectCancelRelation',
    request: { type: 'CLOSE_RELATION' },
    told: "L'abonnement a bien été annulé",
  },
  {
    page: 'KavoroDirectAddEmploymentContract',
    request: { type: 'ADD_KAVORO_DIRECT_EMPLOYMENT_CONTRACT', newContract: true },
    told: 'Votre contrat de travail a été enregistré',
  },
  {
    page: 'ContactCustomerService',
    request: { type: 'POST_CONTACT_SAV', reason: 'other', message: 'Bonjour' },
    told: 'Message envoyé',
    stays: true,
  },
];

const answer = { id: 7, redirection: 'job', job_item_long: { id: jobId, accepted_offers: [] } };

describe.each(cases)('a late answer to $page', ({ page, params, request, told, stays }) => {
  /** Sends the request from its page, and answers once the customer has gone on. */
  const answerAfter = async (goOn: (openAnew: () => void) => void) => {
    const given = params ?? { relationId: await demoRelation('Aminata') };
    await openScreen(page, given as never);
    const { transport } = client;
    let answerNow = () => {};
    client.transport = (sent) =>
      sent.method === 'GET'
        ? transport(sent)
        : new Promise((resolve) => {
            answerNow = () => resolve({ status: 200, text: JSON.stringify({ data: answer }) });
          });
    act(() => dispatch({ ...given, ...request } as Action));
    await settled(() => goOn(() => navigate(page, given as never)));
    await settled(answerNow);
    expect(selectToast(store.getState())?.message).toBe(told);
    return openRoutes();
  };

  test(`${stays ? 'keeps' : 'closes'} that page, and leaves the one above it`, async () => {
    const open = await answerAfter(() => navigate('MyGeneralConditions'));
    expect(open).toEqual(['Main', ...(stays ? [page] : []), 'MyGeneralConditions']);
  });

  test('leaves the same page alone when it was opened anew', async () => {
    const reopen = (openAnew: () => void) => {
      goBack();
      openAnew();
    };
    expect(await answerAfter(reopen)).toEqual(['Main', page]);
  });
});
