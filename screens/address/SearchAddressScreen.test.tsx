import { fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { FlowAddress } from '../../jobForm/fields/address/FlowAddress';
import { getCurrentRoute } from '../../services/navigation';
import { selectToast } from '../../store/alert';
import { store } from '../../store/store';
import { holdBack } from '../../testing/holdBack';
import { beVisitor, openPart, openScreen, server } from '../../testing/openScreen';
import { signInAnew } from '../../testing/signIn';

const saved = [
  { id: 4, address: '12 rue Mercière, 69002 Lyon' },
  { id: 5, address: '8 rue Oberkampf, 75011 Paris' },
];

const onChange = jest.fn();
beforeEach(() => void onChange.mockReset());

const Form = () => <FlowAddress addresses={saved} onChange={onChange} />;

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const shows = (name: string) => waitFor(() => expect(getCurrentRoute()?.name).toBe(name));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Adresse'), text);
const asked = (path: string) => server.sent.filter((request) => request.path === `/cities/${path}`);

const searchIn = async (country: string) => {
  await beVisitor();
  await openPart(Form);
  press('Sélectionner une adresse');
  press(country);
  await screen.findByLabelText('Adresse');
};

test('a visitor picks an address of the country that he has chosen', async () => {
  await searchIn('Belgique');
  screen.getByPlaceholderText('Rue de la Régence 3, 1000 Bruxelles');
  for (const text of ['r', 'ru', 'rue du bailli 41']) type(text);
  fireEvent.press(await screen.findByText('Rue du Bailli 41, 1050 Ixelles'));

  await shows('Main');
  expect(onChange.mock.calls).toEqual([
    [
      {
        address: 'Rue du Bailli 41, 1050 Ixelles',
        address_name: 'Rue du Bailli 41, 1050 Ixelles',
        place_id: expect.any(String),
        location: { latitude: 50.8333, longitude: 4.3667 },
      },
    ],
  ]);
  const [suggestions, ...more] = asked('autocomplete_address');
  expect(more).toEqual([]);
  expect(suggestions!.query).toMatchObject({ term: 'rue du bailli 41', country: 'be' });
  expect(asked('details_address')[0]!.query.session_token).toBe(suggestions!.query.session_token);
});

test('a customer picks a saved address, or looks for one without naming a country', async () => {
  await signInAnew();
  await openPart(Form);
  press('Sélectionner une adresse');
  press(/Oberkampf/);
  expect(onChange.mock.calls).toEqual([[saved[1]]]);

  await waitForElementToBeRemoved(() => screen.queryByText('Choisir une adresse'));
  press('Sélectionner une adresse');
  press('Ajouter une adresse');
  await shows('SearchAddress');
  type('5 place bellecour');
  await screen.findByText('5 Place Bellecour, 69002 Lyon');
  expect(asked('autocomplete_address')[0]!.query).not.toHaveProperty('country');
});

test('an address that is refused can be replaced by another one, or typed by hand', async () => {
  await searchIn('France');
  type('rue garibaldi');
  fireEvent.press(await screen.findByText('Rue Garibaldi, 69003 Lyon'));
  await screen.findByText('Adresse incomplète');
  press('Réessayer');
  await waitForElementToBeRemoved(() => screen.queryByText('Adresse incomplète'));
  expect(getCurrentRoute()?.name).toBe('SearchAddress');

  server.setReachable(false);
  fireEvent.press(screen.getByText('Rue Garibaldi, 69003 Lyon'));
  await waitFor(() => expect(selectToast(store.getState())?.message).toBe('Vérifiez votre connexion internet'));
  expect(screen.queryByText('Adresse incomplète')).toBeNull();
  server.setReachable(true);

  fireEvent.press(screen.getByText('Rue Garibaldi, 69003 Lyon'));
  await screen.findByText('Adresse incomplète');
  press('Saisir manuellement');
  await shows('SearchAddressManual');
  expect(onChange).not.toHaveBeenCalled();
});

test('an address that comes without its text is not taken', async () => {
  await searchIn('France');
  await server.control('answer', { path: '/cities/details_address', body: { place_id: 'somewhere' } });
  type('5 place bellecour');
  fireEvent.press(await screen.findByText('5 Place Bellecour, 69002 Lyon'));
  await screen.findByText('Adresse incomplète');
  expect(onChange).not.toHaveBeenCalled();
});

test('a suggestion that has no id can be replaced by another address', async () => {
  await searchIn('France');
  await server.control('answer', { path: '/cities/autocomplete_address', body: [{ description: 'Le Vieux Moulin' }] });
  type('moulin');
  const row = await screen.findByText('Le Vieux Moulin');
  expect(screen.queryByLabelText('Chargement')).toBeNull();
  fireEvent.press(row);
  await screen.findByText('Adresse incomplète');
});

test('a street typed by hand goes into the form with its city, once', async () => {
  await searchIn('Suisse');
  type('zzz');
  await screen.findByText('Pas de résultats');
  press('Saisir manuellement');
  await shows('SearchAddressManual');

  fireEvent.changeText(screen.getByLabelText('Adresse complète'), 'Le Vieux Moulin');
  expect(screen.getByRole('button', { name: 'Enregistrer' })).toBeDisabled();
  fireEvent(screen.getByLabelText('Adresse complète'), 'submitEditing');
  await shows('SearchAddressCity');
  fireEvent.changeText(screen.getByLabelText('Sélectionnez votre ville'), 'sion');
  fireEvent.press(await screen.findByText('1950 Sion'));
  await shows('SearchAddressManual');
  expect(asked('autocomplete')[0]!.query).toEqual({ term: 'sion', country: 'ch' });

  const save = screen.getByRole('button', { name: 'Enregistrer' });
  fireEvent.press(save);
  fireEvent.press(save);
  await shows('Main');
  expect(onChange.mock.calls).toEqual([
    [
      {
        address: 'Le Vieux Moulin',
        address_name: 'Le Vieux Moulin',
        city_id: expect.any(Number),
        location: { latitude: 46.2331, longitude: 7.3606 },
      },
    ],
  ]);
});

test('the answer to an older text changes nothing', async () => {
  await searchIn('France');
  const letThrough = holdBack(/merci/);
  type('3 rue mercière');
  await waitFor(() => expect(asked('autocomplete_address')).toHaveLength(1));
  type('3 rue garibaldi');
  await screen.findByText('3 Rue Garibaldi, 69003 Lyon');
  await letThrough();
  expect(screen.getByText('3 Rue Garibaldi, 69003 Lyon')).toBeVisible();
  expect(screen.queryByText(/Mercière/)).toBeNull();
});

describe('while the details of a suggestion are asked', () => {
  const pick = async (text: string) => {
    await searchIn('France');
    type(text);
    const [row] = await screen.findAllByText(/Rue de Rivoli/);
    const letThrough = holdBack(/details_address/);
    fireEvent.press(row!);
    return letThrough;
  };

  test('a press on another one does nothing', async () => {
    const letThrough = await pick('3 rue de rivoli');
    fireEvent.press(screen.getByText('3 Rue de Rivoli, 75004 Paris'));
    await letThrough();
    await shows('Main');
    expect(onChange.mock.calls).toEqual([[expect.objectContaining({ address: '3 Rue de Rivoli, 75001 Paris' })]]);
  });

  test.each([
    ['3 rue garibaldi', '3 Rue Garibaldi, 69003 Lyon', '3 Rue Garibaldi, 69003 Lyon'],
    ['3, rue de rivoli', '3 Rue de Rivoli, 75004 Paris', '3 Rue de Rivoli, 75001 Paris'],
  ])('the first press counts, unless a newer list for "%s" lacks its address', async (newer, next, address) => {
    await searchIn('France');
    type('3 rue de rivoli');
    const [row] = await screen.findAllByText(/Rue de Rivoli/);
    const letThrough = holdBack(/details_address/);
    type(newer);
    fireEvent.press(row!);
    await waitFor(() => expect(asked('autocomplete_address')).toHaveLength(2));
    fireEvent.press(await screen.findByText(next));
    await letThrough();
    await shows('Main');
    expect(onChange.mock.calls).toEqual([[expect.objectContaining({ address })]]);
  });

  const moves: [string, () => void, string][] = [
    ['types on', () => type('3 rue g'), 'SearchAddress'],
    ['goes back', () => press('Retour'), 'Main'],
    ['writes it himself', () => press('Ajouter une adresse manuellement'), 'SearchAddressManual'],
  ];
  describe.each(['3 rue de rivoli', 'rue de rivoli'])('%s is given up by a customer who', (text) => {
    test.each(moves)('%s', async (_, move, route) => {
      const letThrough = await pick(text);
      move();
      await letThrough();
      expect(getCurrentRoute()?.name).toBe(route);
      expect(onChange).not.toHaveBeenCalled();
      expect(screen.queryAllByText('Adresse incomplète', { includeHiddenElements: true })).toEqual([]);
    });
  });
});

test('a search that is answered without a list has failed', async () => {
  await searchIn('France');
  await server.control('answer', { path: '/cities/autocomplete_address', body: { data: {} } });
  type('5 place bellecour');
  await screen.findByText('Pas de résultats');
  expect(screen.getByLabelText('Adresse')).toHaveDisplayValue('5 place bellecour');
  expect(selectToast(store.getState())?.message).toBe('Une erreur est survenue');
});

test('a search that finds no city is no failure', async () => {
  await server.control('answer', { path: '/cities/autocomplete', data: { cities: null } });
  const toast = selectToast(store.getState());
  await openScreen('SearchAddressCity', { validateCityCallback: onChange });
  fireEvent.changeText(screen.getByLabelText('Sélectionnez votre ville'), 'zzz');
  await screen.findByText('Pas de résultats');
  expect(selectToast(store.getState())).toBe(toast);
});

test('a search that fails says why, and is tried again with the key of the keyboard', async () => {
  await searchIn('France');
  server.setReachable(false);
  type('5 place bellecour');
  await screen.findByText('Pas de résultats');
  expect(store.getState().alert.alerts[0]).toMatchObject({ message: 'Vérifiez votre connexion internet' });

  server.setReachable(true);
  fireEvent(screen.getByLabelText('Adresse'), 'submitEditing');
  await screen.findByText('5 Place Bellecour, 69002 Lyon');
  expect(screen.queryByText('Pas de résultats')).toBeNull();
});
