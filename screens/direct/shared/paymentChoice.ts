import { formatCreditCard } from '../../../components/payment/paymentMethods';
import type { DirectWizardData, SalaryMethod } from '../../../store/actions/direct';
import type { RegisteredCard } from '../../../store/actions/offers';

/** What the server offers and holds already. A relation's record may lack any of it. */
export type SavedMeans = Partial<
  Pick<DirectWizardData, 'payment_methods' | 'card_number' | 'mandate_iban' | 'first_name' | 'last_name'>
>;

/** How the customer wants to pay, with what was entered for it and is not saved yet. */
export interface PaymentChoice {
  method?: SalaryMethod | null;
  card?: RegisteredCard;
  iban?: string | null;
}

export const formatIban = (iban: string) => `${iban.slice(0, 4)} •••• ${iban.replace(/\s/g, '').slice(-3)}`;

/** The card that would pay, as it may be shown. */
export const shownCard = (saved: SavedMeans, { card }: PaymentChoice) => {
  const number = card?.cardNumber ?? saved.card_number;
  return number ? formatCreditCard(number) : undefined;
};
