import { fireEvent, screen } from '@testing-library/react-native';
import type { OfferCancelDetails } from '../../../../store/actions/offers';
import { jobTitled } from '../../../../testing/demoRecords';
import { openRoutes, openScreen, press, sentTo, server } from '../../../../testing/openScreen';

const NEW_DATE = 'Je dois déplacer la date du service';
const NO_SHOW = "Le prestataire ne s'est pas présenté";

const bookedOffer = async () => {
  const { id, accepted_offers } = await jobTitled('Cours de maths pour Zoé');
  return { jobId: id, offer: accepted_offers[0]! };
};

const giveReason = async (reason: string, data: Partial<OfferCancelDetails> = {}) => {
  const params = await bookedOffer();
  await server.control('answer', { path: `/offers/${params.offer.id}/cancel_show`, data });
  await openScreen('MyJobEditJobber', params);
  await press(/Sélectionnez une raison/);
  await press(reason, 'radio');
  await press('Continuer');
  return params.offer;
};
const cancellations = () => sentTo(/\/cancel$/).map(({ body }) => body);

test('who needs nobody any more cancels at once, and the flow leaves the stack', async () => {
  const { jobber } = await giveReason("J'ai trouvé une autre solution");
  screen.getByRole('heading', { name: "J'ai trouvé une autre solution" });
  await press('Confirmer l’annulation');
  expect(cancellations()).toEqual([{ cancel_kind: 'jobber_canceled', cancel_reason: 'poster_other_solution' }]);
  screen.getByText(`La réservation de ${jobber.first_name} a été annulée`);
  expect(openRoutes()).toEqual(['Main', 'AnimatedSuccess']);
});

test.each([
  [NEW_DATE, true, true],
  [NEW_DATE, false, false],
  [NO_SHOW, true, false],
])('"%s", with a movable date %s: another date is offered %s', async (reason, can_edit_datetime, isOffered) => {
  await giveReason(reason, { can_edit_datetime });
  screen.getByText('Changer de jobber');
  expect(!!screen.queryByText('Modifier la date et l’heure')).toBe(isOffered);
});

test.each([
  ['job_repostable', NO_SHOW, /Veuillez sélectionner une nouvelle date/, 'Sélectionner une nouvelle date'],
  ['job_reopenable', NEW_DATE, /Veuillez sélectionner une nouvelle date/, 'Sélectionner une nouvelle date'],
  ['job_reopenable', NO_SHOW, /qui a déjà proposé ses services/, 'Confirmer'],
  ['unknown', NEW_DATE, /redirigé vers le formulaire/, 'Confirmer'],
])('changing a jobber of a %s request, "%s"', async (jobber_changed_kind, reason, text, button) => {
  await giveReason(reason, { jobber_changed_kind });
  await press(/Changer de jobber/);
  screen.getByText(text);
  screen.getByRole('button', { name: button });
  await press('Fermer');
  expect(openRoutes()).toEqual(['Main']);
});

test('a refund after a change with a new date names the jobber and the amount', async () => {
  const { id, jobber } = await giveReason(NEW_DATE, { amount_refundable_on_wallet: 42 });
  await server.control('answer', { path: `/offers/${id}/cancel`, data: { redirection: 'wallet' } });
  await press(/Changer de jobber/);
  await press('Sélectionner une nouvelle date');
  expect(screen.getByRole('button', { name: 'Confirmer' })).toBeDisabled();
  fireEvent.press(screen.getAllByRole('gridcell' as 'cell', { disabled: false }).at(-1)!);
  await press('Confirmer');
  expect(cancellations()).toMatchObject([
    { cancel_kind: 'jobber_changed', date: expect.any(String), start_hour: expect.any(Number) },
  ]);
  screen.getByText(`La réservation de ${jobber.first_name} a été annulée`);
  screen.getByText(/la somme de 42\s€/);
  expect(openRoutes()).toEqual(['Main', 'AnimatedSuccess']);
});

test('no reason is asked before the terms are known', async () => {
  const params = await bookedOffer();
  server.setReachable(false);
  await openScreen('MyJobEditJobber', params);
  expect(screen.queryByText('Continuer')).toBeNull();
  server.setReachable(true);
  await press('Réessayer');
  expect(screen.getByRole('button', { name: 'Continuer' })).toBeDisabled();
});
