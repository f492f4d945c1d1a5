import { useState } from 'react';
import type { PaymentMeans, PaymentType, RegisteredCard } from '../../store/actions/offers';
import { getDefaultPaymentMethod } from './paymentMethods';

export interface PaymentChoice {
  paymentType?: PaymentType;
  /** The saved card has no id. */
  creditCard?: { cardNumber: string; cardId?: string };
  cardType?: string | null;
  availablePaymentMethods?: PaymentType[] | null;
}

/** How the customer is going to pay. It lives as long as the screen, and is stored nowhere. */
export const usePaymentChoice = () => {
  const [choice, setChoice] = useState<PaymentChoice>({});
  return {
    choice,
    /** Starts from what the server knows. */
    propose: ({ payment_methods, default_payment_method, card_number, card_type }: PaymentMeans) =>
      setChoice({
        availablePaymentMethods: payment_methods,
        paymentType: getDefaultPaymentMethod({
          defaultPaymentMethod: default_payment_method,
          haveCreditCard: card_number,
        }),
        creditCard: card_number ? { cardNumber: card_number } : undefined,
        cardType: card_type,
      }),
    choose: (kind: PaymentType, card?: RegisteredCard) =>
      setChoice((held) => ({ ...held, paymentType: kind, cardType: kind, creditCard: card ?? held.creditCard })),
    /** For the bank's page: its refusal may rule the card out. */
    onRefusal: (mustResetCard: boolean) => {
      if (mustResetCard) setChoice(({ availablePaymentMethods }) => ({ availablePaymentMethods }));
    },
  };
};
