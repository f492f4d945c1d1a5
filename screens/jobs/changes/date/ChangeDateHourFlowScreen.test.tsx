import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setClock } from '../../../../services/time/clock';
import { dateToDefaultFormat, dayOf } from '../../../../services/time/dates';
import { jobTitled } from '../../../../testing/demoRecords';
import { openRoutes, openScreen, press, sentTo, server, settled } from '../../../../testing/openScreen';

afterEach(() => setClock());

const freeDays = () => screen.getAllByRole('gridcell' as 'cell', { disabled: false });
const continueButton = () => screen.getByRole('button', { name: 'Continuer' });

/** On a month's last day: the calendar opens on the next month, which is sure to have free days. */
const open = async () => {
  const lastDay = dayOf().endOf('month');
  setClock(`${dateToDefaultFormat(lastDay)}T10:00`);
  const { id } = await jobTitled('Cours de maths pour Zoé');
  await openScreen('ChangeDateHourFlowOnboarding', { jobId: id });
  await press('Sélectionner une date');
  return `/jobs/${id}/date_time_change_requests`;
};
const chooseSlot = async () => {
  fireEvent.press(freeDays().at(-1)!);
  await press('11:30', 'radio');
};

const withdraw = () => {
  fireEvent.press(screen.getByRole('button', { name: 'Annuler' }));
  fireEvent.press(screen.getByRole('button', { name: 'Supprimer' }));
};

test('a free slot is proposed, shows in the discussion, and is withdrawn there once', async () => {
  const path = await open();
  screen.getByText(/de votre prestataire\.$/);
  await chooseSlot();
  expect(screen.getByRole('radio', { name: '21:00' })).toBeDisabled();
  await press('Continuer');
  screen.getByText('17:30');
  fireEvent.changeText(screen.getByLabelText(/Ajouter un message personnalisé/), 'Zoé est malade');
  screen.getByText(/106/);
  await press('Envoyer ma demande');
  screen.getByText(/à 11h30\.$/);
  await press('Confirmer');
  expect(sentTo(path, 'POST')).toMatchObject([{ body: { start_hour: 11.5, comment: 'Zoé est malade' } }]);
  expect(openRoutes()).toEqual(['Main', 'Messaging']);
  screen.getByText('Zoé est malade');
  expect(screen.getByRole('button', { name: 'Déplacer la date' })).toBeDisabled();

  withdraw();
  withdraw();
  await settled();
  expect(screen.queryByText('Zoé est malade')).toBeNull();
  expect(screen.getByRole('button', { name: 'Déplacer la date' })).toBeEnabled();
});

test('going back keeps the slot; another day clears the hour; the cross leaves from either step', async () => {
  await open();
  await chooseSlot();
  await press('Continuer');
  await press('Retour');
  await waitFor(() => expect(continueButton()).toBeEnabled());
  fireEvent.press(freeDays().at(-2)!);
  expect(continueButton()).toBeDisabled();
  await chooseSlot();
  await press('Continuer');
  await press('Fermer');
  await waitFor(() => expect(openRoutes()).toEqual(['Main', 'ChangeDateHourFlowOnboarding']));
});

test('a refused proposal keeps its message', async () => {
  const path = await open();
  await chooseSlot();
  await press('Continuer');
  fireEvent.changeText(screen.getByLabelText(/Ajouter un message personnalisé/), 'Merci');
  await server.control('fail', { path, status: 422 });
  await press('Envoyer ma demande');
  await press('Confirmer');
  await settled();
  expect(await screen.findByDisplayValue('Merci')).toBeVisible();
  expect(openRoutes()?.at(-1)).toBe('ChangeDateHourFlow');
});
