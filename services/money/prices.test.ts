import { Localizer } from '@tornelo/tornelo-ui';
import { setClock } from '../time/clock';
import { currencyToISO4217, getCardType, getFloatingRate } from './prices';

beforeEach(() => setClock('2024-04-10T10:00'));

test.each([
  ['fr', 20, '2024-04-10', 24],
  ['fr', 25, '2024-04-11', 30],
  ['fr', 20, '2024-04-13', 20],
  ['ch', 20, '2024-04-10', 22],
  ['ch', 15, '2024-04-10', 17],
])('in %s a rate of %d on %s is %d', (country, rate, date, price) => {
  Localizer.country = country;
  expect(getFloatingRate(rate, date)).toBe(price);
});

test('cards and currencies', () => {
  expect(['4970', '5131', '3714', ' 4970', ''].map(getCardType)).toEqual(['VISA', 'MASTERCARD', '', '', '']);
  expect(['€', 'CHF'].map(currencyToISO4217)).toEqual(['EUR', 'CHF']);
});
