import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { readDraft, recoverRequest } from '../../jobForm/requestInProgress';
import { setClock } from '../../services/clock';
import type { ParamsOf } from '../../services/routeParams';
import { selectToast } from '../../store/alert';
import { store } from '../../store/store';
import { openRoutes, openScreen, server } from '../../testing/openScreen';

const open = (params: ParamsOf<'JobFormBeta'>) => openScreen('JobFormBeta', params);

test.each([
  ['the search text', { search: 'Mon robinet goutte' }, 'Mon robinet goutte'],
  ['the draft before the search text', { search: 'robinet', savedData: { title: 'Ma fuite' } }, 'Ma fuite'],
  ['the category', {}, 'Petites réparations'],
])('a request is first named after %s', async (_, params, title) => {
  await open({ categoryId: 1037, ...params });
  expect(screen.getByDisplayValue(title)).toBeVisible();
  expect(server.sent.at(-1)).toMatchObject({ path: '/jobs/new', query: { category: '1037', version: '1' } });
});

test.each([
  ['a text', '8 rue Oberkampf, 75011 Paris'],
  ['the record that was posted', { id: 5, address: '8 rue Oberkampf, 75011 Paris' }],
])('an earlier address comes back from %s', async (_, address) => {
  await open({ categoryId: 1037, savedData: { address, date: '2050-03-12' } });
  while (!screen.queryByText("Quelle est l'adresse de la prestation ?")) fireEvent.press(screen.getByText('Suivant'));
  screen.getByRole('button', { name: 'Adresse, 8 rue Oberkampf, 75011 Paris' });
});

test('quitting keeps the answers, without the address record that may be old by then', async () => {
  await open({ categoryId: 1037 });
  fireEvent.changeText(screen.getByDisplayValue('Petites réparations'), 'Une chaise cassée');
  fireEvent.press(screen.getByLabelText('Fermer'));
  await act(async () => fireEvent.press(screen.getByText('Quitter le formulaire')));

  expect(openRoutes()).toEqual(['Main']);
  const draft = await readDraft();
  expect(draft).toMatchObject({ category: 1037, title: 'Une chaise cassée', nb_hours: 2 });
  expect(draft).not.toHaveProperty('address');
});

test.each([
  ['with the answers', {}, 'Une chaise cassée'],
  ['for another need with its words', { search: 'Mon robinet goutte' }, 'Mon robinet goutte'],
])('an app that ends in the middle of a form opens it again %s', async (_, params, title) => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await open({ categoryId: 1037 });
  fireEvent.changeText(screen.getByDisplayValue('Petites réparations'), 'Une chaise cassée');
  for (const [, tell] of listen.mock.calls) act(() => tell('background'));
  await recoverRequest();
  screen.unmount();

  await open({ categoryId: 1037, ...params });
  expect(screen.getByDisplayValue(title)).toBeVisible();
  expect(await readDraft()).toMatchObject({ title: 'Une chaise cassée' });
});

test('a day that has passed since it was chosen is not posted', async () => {
  setClock('2027-03-12T20:00');
  await open({ categoryId: 1037, savedData: { date: '2027-03-13', phone: '+33612345678' } });
  while (screen.queryByText('Suivant')) fireEvent.press(screen.getByText('Suivant'));
  setClock('2027-03-14T00:05');
  fireEvent.press(screen.getByText('Voir les prestataires'));
  setClock();
  expect(openRoutes()).toEqual(['Main', 'JobFormBeta']);
  expect(selectToast(store.getState())).toMatchObject({ message: /Le jour choisi est passé/ });
});

test.each([
  ['a category that nobody can book', 1110],
  ['something that is no category', 'constructor'],
])('%s is refused with a message', async (_, categoryId) => {
  await open({ categoryId });
  expect(openRoutes()).toEqual(['Main']);
  expect(selectToast(store.getState())).toMatchObject({ level: 3 });
});

test('without a network the customer is told, and back where he was', async () => {
  server.setReachable(false);
  await open({ categoryId: 1037 });
  expect(openRoutes()).toEqual(['Main']);
  expect(selectToast(store.getState())).toMatchObject({ message: 'Vérifiez votre connexion internet' });
});
