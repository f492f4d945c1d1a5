import type { CardData } from '../../requests/mangoPay';
import type { CardKind } from '../../store/actions/offers';

interface CardLayout {
  cardType: CardData['cardType'];
  /** A `*` for each digit that may be typed. */
  mask: string;
  /** A dot for each digit that the card shows. */
  placeholder: string;
  code?: { mask: string; placeholder: string };
}

const usualNumber = { mask: '**** **** **** **** ***', placeholder: '•••• •••• •••• ••••' };

export const cardKinds: Record<CardKind, CardLayout> = {
  visa_mastercard: { cardType: 'CB_VISA_MASTERCARD', ...usualNumber, code: { mask: '***', placeholder: '123' } },
  amex: {
    cardType: 'AMEX',
    mask: '**** ****** *****',
    placeholder: '•••• •••••• •••••',
    code: { mask: '****', placeholder: '1234' },
  },
  maestro: { cardType: 'MAESTRO', ...usualNumber },
};
