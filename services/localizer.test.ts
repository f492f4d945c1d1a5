import { clearData, storeData } from '@tornelo/tornelo-ui';
import { getLocales } from 'expo-localization';
import { Localizer, loadI18n, t } from './localizer';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

const load = async (languageTag: string, stored: Record<string, string> = {}) => {
  jest.mocked(getLocales).mockReturnValue([{ languageTag }] as never);
  await clearData();
  for (const [key, value] of Object.entries(stored)) await storeData(key, value);
  await loadI18n();
};

test.each([
  ['fr-CH', {}, 'fr_CH ch CHF fr-ch Kavoro'],
  ['fr-LU', {}, 'fr_LU lu € fr AXA'],
  ['nl-NL', {}, 'nl nl € nl AXA'],
  ['de-DE', {}, 'fr fr € fr AXA'],
  ['fr-CH', { locale: 'fr', country: 'fr', currency: '€' }, 'fr fr € fr AXA'],
  ['fr-FR', { locale: 'nl', country: 'be' }, 'nl be € fr AXA'],
])('a phone set to %s with %j stored', async (languageTag, stored, expected) => {
  await load(languageTag, stored);
  const { locale, country, currency, momentLocale, insurance } = Localizer;
  expect([locale, country, currency, momentLocale, insurance].join(' ')).toBe(expected);
});

test.each([
  ['fr-FR', ['12,50 €', '12 €', '1 234,50 €', '-7,25 €', '13,00 €', '0 €'], '4.0', '4,50', '4,00'],
  ['fr-CH', ['12.50 CHF', '12 CHF', "1'234.50 CHF", '-7.25 CHF', '13.00 CHF', '0 CHF'], '4.0', '4.50', '4,00'],
])('amounts and ratings on a phone set to %s', async (languageTag, amounts, whole, half, rate) => {
  await load(languageTag);
  expect([12.5, 12, 1234.5, -7.25, 12.999, 0].map(Localizer.toSmartCurrency)).toEqual(amounts);
  expect([4, 4.5].map(Localizer.toSmartFloatNumber)).toEqual([whole, half]);
  expect(Localizer.toRateNumber(4)).toBe(rate);
});

test('texts follow the locale, their counts and their placeholders', async () => {
  await load('fr-FR');
  expect([0, 1, 1.5].map((count) => t('common.yearsOld', { count }))).toEqual(['0 an', '1 an', '1.5 ans']);
  expect(t('notLoggedSignupStep1.changeCountryLabel', { country: 'Belgique' })).toBe(
    "Vous n'habitez pas en Belgique ?",
  );
  await load('fr-FR', { locale: 'nl_NL' });
  expect(t('moment.tomorrow')).toBe('Morgen');
});
