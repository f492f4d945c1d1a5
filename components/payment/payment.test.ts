import { loadI18n } from '../../services/localizer';
import { formatCreditCard, getDefaultPaymentMethod } from './paymentMethods';
import { bookingLines, extraHoursLines } from './priceLines';

beforeAll(loadI18n);

const plain = { price: 50, fees: 9, taxes: 0, wallet: 0, fees_discount: 0, cesu: 0, voucher: 0, total: 59 };
const reduced = { ...plain, taxes: 12, wallet: 0.1, fees_discount: 0.2, cesu: 20, voucher: 10 };
const amounts = (lines: ReturnType<typeof bookingLines>) => lines.map(({ label, amount }) => [label, amount]);

test('a price shows only the lines that count; wallet and discount are one', () => {
  expect(bookingLines(plain, { useCesu: false })).toHaveLength(2);
  expect(amounts(bookingLines(reduced, { useCesu: true, voucherCode: 'Été' }))).toEqual([
    ['Rémunération prestataire', 50],
    ['Frais de service', 9],
    ['Charges sociales', 12],
    ['Cagnotte', -0.3],
    ['CESU', -20],
    ['Été', -10],
  ]);
  expect(amounts(extraHoursLines({ ...plain, cesu: 20 }, '+2h'))).toEqual([
    ['Heures supplémentaires (+2h)', 50],
    ['Frais de service', 9],
    ['CESU', -20],
  ]);
});

test.each([
  [null, true, undefined],
  ['paypal', false, 'paypal'],
  ['apple_pay', true, 'visa_mastercard'],
  ['apple_pay', false, undefined],
  ['visa', true, 'visa_mastercard'],
])('without Apple Pay, the proposal %s and a saved card (%s) give %s', (defaultPaymentMethod, haveCreditCard, kind) => {
  expect(getDefaultPaymentMethod({ defaultPaymentMethod, haveCreditCard })).toBe(kind);
});

test('a card of fifteen digits shows its last four too', () => {
  expect(formatCreditCard('378282XXXXX0005')).toBe('•••• 0005');
});
