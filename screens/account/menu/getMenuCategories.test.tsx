import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen } from '@testing-library/react-native';
import { storeData } from '@tornelo/tornelo-ui';
import { loadI18n } from '../../../services/localizer';
import { getMenuCategories, getNotLoggedMenuCategories, type MenuCategory } from './getMenuCategories';
import { MenuList } from './MenuList';

const settle = async (country: string, locale: string) => {
  await AsyncStorage.clear();
  await storeData('country', country);
  await storeData('locale', locale);
  await loadI18n();
};
beforeEach(() => settle('fr', 'fr'));

const names = (categories: MenuCategory[]) => categories.map((row) => (row.type === 'title' ? row.title : row.name));

const everywhere = ['Informations personnelles', 'Mon solde', 'Gérer mes notifications', 'Se déconnecter'];
const inFrance = ['Mes tickets CESU', 'Attestations fiscales', 'Kavoro Direct', "Crédit d'impôts"];

test('each country has its own entries', async () => {
  expect(names(getMenuCategories({}))).toEqual(expect.arrayContaining([...everywhere, ...inFrance]));
  expect(getNotLoggedMenuCategories()).toHaveLength(6);

  for (const [country, locale] of [
    ['be', 'fr_BE'],
    ['ch', 'fr_CH'],
    ['lu', 'fr_LU'],
  ] as const) {
    await settle(country, locale);
    const here = names(getMenuCategories({}));
    expect(here).toEqual(expect.arrayContaining(everywhere));
    expect(here.filter((name) => inFrance.includes(name))).toEqual([]);
    expect(names(getNotLoggedMenuCategories())).toEqual([
      'Devenez Prestataire',
      "Centre d'aide",
      'Assurance',
      'Confiance et sécurité',
      'Conditions générales',
    ]);
    expect(getNotLoggedMenuCategories()).toContainEqual(
      expect.objectContaining({ url: expect.stringMatching(new RegExp(`\\.${country}/assurance\\?inapp=true$`)) }),
    );
  }
});

const vip = { progress: 40, vipActive: false, calendarend_date: '2026-12-31' };

test.each<[string, Parameters<typeof getMenuCategories>[0], { shown?: string; hidden?: RegExp }]>([
  ['nothing known yet', { vip: { progress: null, vipActive: null, calendarend_date: null } }, { hidden: /€|^\w+%$/ }],
  ['an empty wallet', { walletAmount: 0 }, { shown: '0 €' }],
  ['a wallet with cents', { walletAmount: 12.5 }, { shown: '12,50 €' }],
  ['a wallet in debt', { walletAmount: -5 }, { hidden: /€/ }],
  ['a company', { isACompany: true }, { shown: 'Ma société' }],
  ['a person', { isACompany: false }, { hidden: /Ma société/ }],
  ['staff', { userEmail: 'staff@kavoro.test' }, { shown: 'QR Code scanner' }],
  ['nearly staff', { userEmail: 'staff@kavoro.tes' }, { hidden: /QR Code/ }],
  ['refused notifications', { notificationActivated: false }, { shown: 'Désactivées' }],
  ['allowed notifications', { notificationActivated: true }, { hidden: /Désactivées/ }],
  ['unread answers of the help centre', { unreadTicketMessages: 3 }, { shown: '3' }],
  ['no unread answer', { unreadTicketMessages: 0 }, { hidden: /^0$/ }],
  ['a future VIP', { vip }, { shown: '40%', hidden: /Actif/ }],
  ['a VIP', { vip: { ...vip, vipActive: true } }, { shown: "Actif jusqu'au 31 déc. 2026", hidden: /40%/ }],
])('the rows tell of %s', (_, customer, { shown, hidden }) => {
  render(<MenuList header={null} categories={getMenuCategories(customer)} />);
  if (shown) expect(screen.getByText(shown)).toBeVisible();
  if (hidden) expect(screen.queryByText(hidden)).toBeNull();
});
