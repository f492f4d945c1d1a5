import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AuthContext } from '../../../services/account/AuthContext';
import { loadI18n } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import type { ParamsOf } from '../../../services/routeParams';
import { AddressSelector } from './AddressSelector';

jest.mock('../../../services/navigation', () => ({ navigate: jest.fn() }));

const setters = { setStartAddress: jest.fn(), setEndAddress: jest.fn(), setCountryValue: jest.fn() };
const auth = { userToken: false, abTest: 1, onLogin: () => {}, onLogout: () => {}, changeAbTestVersion: () => {} };
const found = { address_name: 'Rue du Bailli 41, 1050 Ixelles', place_id: 'p1' };

const open = (userToken: boolean) =>
  render(
    <AuthContext.Provider value={{ ...auth, userToken }}>
      <AddressSelector {...setters} addresses={[]} />
    </AuthContext.Provider>,
  );
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/** The search's parameters, once it has been opened so often. */
const search = async (times: number) => {
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(times));
  return jest.mocked(navigate).mock.lastCall![1] as ParamsOf<'SearchAddress'>;
};

beforeEach(async () => {
  jest.clearAllMocks();
  await loadI18n();
});

test('a visitor who has found the one address is not asked for the country of the other', async () => {
  open(false);
  press(/Lieu de départ/);
  press('Belgique');
  const { locale, validateAddressCallback } = await search(1);
  expect(locale).toBe('be');
  act(() => validateAddressCallback!(found));
  expect(setters.setStartAddress).toHaveBeenCalledWith({ address: found.address_name, ...found });
  expect(setters.setCountryValue).toHaveBeenCalledWith('be');

  press(/Lieu de destination/);
  expect(await search(2)).toMatchObject({ locale: 'be' });
});

test('a customer without saved addresses goes straight to the search', async () => {
  open(true);
  press(/Lieu de destination/);
  expect((await search(1)).locale).toBeUndefined();
});
