import { Localizer, loadPhoneLibrary } from '@tornelo/tornelo-ui';
import { formatPhone, formatPhoneNumber, getCountryCodeFromPhoneNumber, isPhoneValid } from './phoneNumbers';

beforeAll(loadPhoneLibrary);

test.each([
  ['+33612345678', 'fr', false, '06 12 34 56 78'],
  ['+33612345678', 'fr', true, '+33 6 12 34 56 78'],
  ['+32470123456', 'fr', false, '+32 470 12 34 56'],
  ['0612345678', 'fr', false, '0612345678'],
  ['+3361', 'fr', false, '+3361'],
  ['', 'fr', false, ''],
])('%s in %s (international: %s) shows as %s', (number, country, international, text) => {
  Localizer.country = country;
  expect(formatPhone(number, { international })).toBe(text);
});

test.each([
  ['06 12 34 56 78', 'fr', { nationalNumber: '612345678', formatedPhone: '+33612345678', isValid: true }],
  ['+32470123456', 'FR', { nationalNumber: '470123456', formatedPhone: '+32470123456', isValid: true }],
  ['+33 6 12 34', 'fr', { nationalNumber: '61234', formatedPhone: '+3361234', isValid: false }],
  ['abc', 'fr', {}],
])('%s typed in %s', (typed, country, phone) => {
  expect(formatPhoneNumber(typed, country)).toEqual(phone);
});

test.each([
  ['0612345678', 'fr', true],
  ['06 12 34 56 78', 'FR', true],
  ['+33612345678', 'be', true],
  ['+32470123456', 'fr', true],
  ['0612345678', 'be', false],
  ['0470123456', 'be', true],
  ['047012345', 'be', false],
  ['042212345', 'be', true],
  ['061234567', 'fr', false],
  ['0612', 'fr', false],
  ['+33 6 12', 'fr', false],
  ['abcdefgh', 'fr', false],
  ['', 'fr', false],
  [null, 'fr', false],
])('%s under %s can be called: %s', (phone, country, isValid) => {
  expect(isPhoneValid(phone, country)).toBe(isValid);
});

test('an international number tells its country', () => {
  expect(getCountryCodeFromPhoneNumber('+41791234567')).toBe('CH');
});
