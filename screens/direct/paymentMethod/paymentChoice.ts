import { formatCreditCard } from '../../../components/payment/paymentMethods';
import type { DirectWizardData, PaymentChoice } from '../../../store/actions/direct';

/** What the server offers and holds already. A relation's record may lack any of it. */
export type SavedMeans = Partial<
  Pick<DirectWizardData, 'payment_methods' | 'card_number' | 'mandate_iban' | 'first_name' | 'last_name'>
>;

const formatIban = (iban: string) => `${iban.slice(0, 4)} •••• ${iban.replace(/\s/g, '').slice(-3)}`;

/** The card that would pay, as it may be shown. */
export const shownCard = (saved: SavedMeans, { card }: PaymentChoice) => {
  const number = card?.cardNumber ?? saved.card_number;
  return number ? formatCreditCard(number) : undefined;
};

/** The account that would be debited: one just typed takes the place of the mandate's. */
export const shownIban = (saved: SavedMeans, { iban }: PaymentChoice) => (iban ? formatIban(iban) : saved.mandate_iban);
