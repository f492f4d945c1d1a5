import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { Customer } from '../customers/customer';
import { type Env, Refusal } from '../server/protocol';
import { bankAnswerTo } from './cards';
import type { Confirmation } from './records';

const REFUSED = 'Votre banque a refusé ce paiement. Essayez avec une autre carte.';

/** A new card comes as its id; without one, the saved card pays. */
export const chosenCard = (c: Context<Env>, { wallet }: Customer) => {
  const { token } = c.var.fields;
  const card = token ? c.var.database.provider.cards.get(String(token)) : wallet.card;
  if (!card?.card_number) throw new Refusal({ token: 'Ajoutez un moyen de paiement' });
  return card;
};

/** Apple Pay's payment data is sealed: it comes as the JSON text that the phone hands over. */
const checkApplePay = (token: unknown) => {
  const { paymentData } = Object(token) as { paymentData?: unknown };
  if (typeof paymentData !== 'string' || !/^\{.*\}$/s.test(paymentData)) {
    throw new Refusal({ token: "Le paiement d'Apple Pay n'est pas lisible" });
  }
};

/** The address of a page on which the customer confirms: only then it is settled. */
export const confirmationPage = (c: Context<Env>, confirmation: Omit<Confirmation, 'origin'>) => {
  const id = randomUUID();
  c.var.database.confirmations.set(id, { ...confirmation, origin: c.req.header('Origin') ?? null });
  return `${new URL(c.req.url).origin}/payments/${id}`;
};

/**
 * Charges an amount to the `payment_method` and `token` that the app sent. `settle` applies what was paid for: at once,
 * or after the 3-D Secure page, whose URL is then returned. That page posts the result of `settle` to the app.
 */
export const collect = (c: Context<Env>, customer: Customer, amount: number, settle: () => object) => {
  const { payment_method, token } = c.var.fields;
  if (amount > 0 && payment_method === 'apple_pay') checkApplePay(token);
  if (amount === 0 || payment_method === 'apple_pay') {
    settle();
    return undefined;
  }

  const card = payment_method === 'paypal' ? null : chosenCard(c, customer);
  const answer = card ? bankAnswerTo(card.card_number!) : 'confirm';
  if (answer === 'refuse') throw new Refusal(REFUSED, 422, { must_reset_card: true });

  const settleWithCard = () => {
    const result = settle();
    if (card) customer.wallet.card = card;
    return result;
  };
  if (answer === 'pay') {
    settleWithCard();
    return undefined;
  }
  return confirmationPage(c, { customer, amount, card, mustResetCard: answer === 'reset', settle: settleWithCard });
};

const end = ({ settle, mustResetCard }: Confirmation, isConfirmed: boolean) => {
  const refused = (error_message: string, must_reset_card = false) => ({
    status: 422,
    data: { must_reset_card },
    error_message,
  });
  if (!isConfirmed) return refused('Vous avez refusé le paiement.');
  if (mustResetCard) return refused('Votre carte a expiré. Ajoutez-en une nouvelle.', true);
  try {
    return { status: 200, data: settle() };
  } catch (error) {
    if (error instanceof Refusal) return refused(error.message);
    throw error;
  }
};

/** The message that the bank's page posts to the app. */
export const conclude = (confirmation: Confirmation, isConfirmed: boolean) => {
  confirmation.customer.clock.catchUp();
  confirmation.outcome ??= end(confirmation, isConfirmed);
  return confirmation.outcome;
};
