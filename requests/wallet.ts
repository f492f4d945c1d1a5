import { Localizer, t } from '../services/localizer';
import { close, navigate } from '../services/navigation';
import type { WalletRequests } from '../store/actions/wallet';
import { pageAfter } from '../store/pages';
import { del, get, put } from './Api';
import type { Rows } from './row';

export const openWallet = () => {
  navigate('Menu');
  navigate('MyWallet');
};

export const wallet: Rows<keyof WalletRequests> = {
  GET_WALLET_DATA: { send: () => get('/wallet') },
  GET_MORE_WALLET_DATA: {
    every: true,
    send: (_, { state }) => get('/wallet', { page: pageAfter(state().wallet.transactions.page) }),
  },
  GET_TAX_CERTIFICATES: { toast: { error: true }, send: () => get('/wallet/tax_certificates') },
  GET_WALLET_CREDIT_CARD: { busy: false, send: () => get('/wallet/get_card') },
  DELETE_WALLET_CREDIT_CARD: { send: () => del('/wallet/remove_card'), reply: () => undefined },
  ADD_GIFT_CARD: {
    toast: { error: true },
    payment: true,
    send: ({ code }) => put('/gift_cards/redeem', { code }),
    after: ({ amount }) => {
      navigate('AnimatedSuccess', {
        title: t('giftCard.successTitle', { amount: Localizer.toSmartCurrency(amount) }),
        subtitle: t('giftCard.successSubtitle'),
        buttonTitle: t('MyWalletRefundSuccess.buttonTitle'),
        action: openWallet,
      });
      close('GiftCard');
    },
  },
};
