import type { Middleware, UnknownAction } from 'redux';
import type { Action, ActionType } from './actions';
import type { SavedCard, TaxCertificate, WalletData, WalletTransaction } from './actions/wallet';
import { firstPage, nextPage, noPages, type Paged } from './pages';
import { slice } from './slice';

/** The customer's balances, transactions and saved card. */
export interface Wallet {
  totalAmount: number | null;
  torneloAmount: number | null;
  cesuAmount: number | null;
  /** Gift cards, referrals, promotions. */
  creditedWalletAmount: number | null;
  /** Service fees given back after cancellations. */
  feesWalletAmount: number | null;
  /** The part that can be paid back to a bank account. */
  refundableAmount: number | null;
  canAskForRefund: boolean | null;
  refundInProgress: boolean | null;
  transactions: Paged<WalletTransaction>;
  taxCertificates: TaxCertificate[] | null;
  creditCard: SavedCard | null;
  /** The server has said whether there is a saved card. */
  isCardKnown: boolean;
}

const initial: Wallet = {
  totalAmount: null,
  torneloAmount: null,
  cesuAmount: null,
  creditedWalletAmount: null,
  feesWalletAmount: null,
  refundableAmount: null,
  canAskForRefund: null,
  refundInProgress: null,
  transactions: noPages,
  taxCertificates: null,
  creditCard: null,
  isCardKnown: false,
};

const balances = (answer: WalletData) => ({
  totalAmount: answer.total_wallet_amount,
  torneloAmount: answer.wallet_amount,
  cesuAmount: answer.cesu_wallet_amount,
  refundableAmount: answer.refundable_wallet_amount,
  canAskForRefund: answer.can_ask_for_refund,
  refundInProgress: answer.refund_in_progress,
});

export const wallet = slice(initial, {
  GET_WALLET_DATA_RESULT: (_, answer) => ({
    ...balances(answer),
    creditedWalletAmount: answer.credited_wallet_amount,
    feesWalletAmount: answer.fees_wallet_amount,
    transactions: firstPage(answer.transactions, answer),
  }),
  GET_MORE_WALLET_DATA_RESULT: ({ transactions }, answer) => ({
    ...balances(answer),
    transactions: nextPage(transactions, answer.transactions, answer),
  }),
  GET_CESU_DATA_RESULT: (_, { cesu_wallet_amount }) => ({ cesuAmount: cesu_wallet_amount }),
  ASK_FOR_REFUND_RESULT: () => ({ refundInProgress: true }),
  GET_MENU_INFOS_RESULT: (_, { user }) => ({
    totalAmount: user.total_wallet_amount,
    torneloAmount: user.wallet_amount,
    cesuAmount: user.cesu_wallet_amount,
  }),
  GET_TAX_CERTIFICATES_RESULT: (_, { tax_certificates }) => ({ taxCertificates: tax_certificates }),
  GET_HOME_DATA_RESULT: (_, { wallet_amount }) => ({ torneloAmount: wallet_amount || null }),
  GET_WALLET_CREDIT_CARD_RESULT: (_, card) => ({ creditCard: card, isCardKnown: true }),
  DELETE_WALLET_CREDIT_CARD_RESULT: () => ({ creditCard: null, isCardKnown: true }),
});

export const selectWallet = (state: { wallet: Wallet }) => state.wallet;

/** Each of these has taken money from the wallet or put some into it. */
const MOVED_MONEY: string[] = [
  'BOOK_OFFER_RESULT',
  'VALIDATE_3D_SECURE_RESULT',
  'PAY_OFFER_RESULT',
  'VALIDATE_3D_SECURE_PAY_OFFER_RESULT',
  'CANCEL_OFFER_RESULT',
  'ADD_GIFT_CARD_RESULT',
  'ASK_FOR_REFUND_RESULT',
] satisfies ActionType[];

/** Asks for the balances anew once money has moved: the home page and an open wallet go on showing them. */
export const renewWallet: Middleware<object, { wallet: Wallet }> =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const { type } = action as Action;
    const { cesuAmount } = getState().wallet;
    const handled = next(action);
    // Vouchers are approved at some time after they were sent. Their page then hears of it, but not of the new total.
    const hasNewCesu = type === 'GET_CESU_DATA_RESULT' && getState().wallet.cesuAmount !== cesuAmount;
    if (hasNewCesu || MOVED_MONEY.includes(type)) {
      dispatch({ type: 'GET_WALLET_DATA' } satisfies Action as Action & UnknownAction);
    }
    return handled;
  };
