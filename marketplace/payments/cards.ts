import { randomUUID } from 'node:crypto';
import type { SavedCard } from '../../store/actions/wallet';

/**
 * Card numbers for trying payments, with any expiry date to come and any security code.
 *
 *   4242 4242 4242 4242   pays at once, like every other valid number
 *   4000 0000 0000 3220   the bank asks for a confirmation on its own page
 *   4000 0000 0000 0002   the bank refuses the payment
 *   4000 0000 0000 0069   the bank's page, once confirmed, asks for a new card
 *   4000 0000 0000 0127   can't be registered: wrong security code
 */
const BANK_ANSWERS: Record<string, 'confirm' | 'refuse' | 'reset' | 'wrong code'> = {
  3220: 'confirm',
  '0002': 'refuse',
  '0069': 'reset',
  '0127': 'wrong code',
};

/** The last digits are all that a saved card still shows. */
export const bankAnswerTo = (cardNumber: string) => BANK_ANSWERS[cardNumber.slice(-4)] ?? 'pay';

/** One card on its way to the payment provider. */
interface Registration {
  accessKey: string;
  data: string;
  card?: SavedCard;
}

export const createPaymentProvider = () => {
  const registrations = new Map<string, Registration>();
  const cards = new Map<string, SavedCard>();
  return {
    registrations,
    /** Registered cards, by the id that the app pays with. */
    cards,
    register: () => {
      const id = randomUUID();
      const registration: Registration = { accessKey: randomUUID(), data: randomUUID() };
      registrations.set(id, registration);
      return { id, ...registration };
    },
  };
};

const passesCheckDigit = (digits: string) => {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return digits.length > 11 && sum % 10 === 0;
};

const cardType = (number: string) => {
  const types: [RegExp, string][] = [
    [/^4/, 'visa'],
    [/^3[47]/, 'amex'],
    [/^(50|5[6-9]|6)/, 'maestro'],
  ];
  return types.find(([start]) => start.test(number))?.[1] ?? 'mastercard';
};

/** The provider's code for what is wrong with a card, or the card as it may be shown. */
export const checkCard = (number: string, expiry: string, code: string): { fault: string } | { card: SavedCard } => {
  const [month, year] = [Number(expiry.slice(0, 2)), 2000 + Number(expiry.slice(2))];
  const type = cardType(number);
  if (!/^\d+$/.test(number) || !passesCheckDigit(number)) return { fault: '02625' };
  if (!/^(0[1-9]|1[0-2])\d\d$/.test(expiry) || new Date(year, month) <= new Date()) return { fault: '02624' };
  if (bankAnswerTo(number) === 'wrong code' || (type !== 'maestro' && !/^\d{3,4}$/.test(code))) {
    return { fault: '02627' };
  }
  const hidden = number.slice(6, -4).replace(/\d/g, 'X');
  return { card: { card_number: number.slice(0, 6) + hidden + number.slice(-4), card_type: type } };
};
