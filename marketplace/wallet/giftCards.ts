import type { Customer } from '../customers/customer';
import { toCents } from '../server/money';
import { Refusal } from '../server/protocol';

/** Eight characters each, usable once per customer. A text in place of the amount is the reason for a refusal. */
const GIFT_CARDS: Record<string, number | string> = {
  CADEAU25: 25,
  KAVORO50: 50,
  NOEL2025: 'Cette carte cadeau a déjà été utilisée',
};

export const redeemGiftCard = ({ wallet }: Customer, sent: unknown) => {
  const code = String(sent).toUpperCase();
  const worth = wallet.giftCards.includes(code) ? GIFT_CARDS.NOEL2025 : GIFT_CARDS[code];
  if (typeof worth !== 'number') throw new Refusal({ code: worth ?? 'Ce code ne correspond à aucune carte cadeau' });
  wallet.giftCards.push(code);
  wallet.credited = toCents(wallet.credited + worth);
  return worth;
};
