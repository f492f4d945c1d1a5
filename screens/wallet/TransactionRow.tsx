import { Avatar, Body16, colors, List, Localizer, normalizePx, Shape, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';
import { PlanIcon } from '../../components/direct/PlanIcon';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import { EVENTS, logEvent } from '../../services/reports/analytics';
import type { WalletTransaction } from '../../store/actions/wallet';

const PICTURE = normalizePx(48);

const getContactInitials = (...names: (string | undefined)[]) => names.map((name) => [...(name ?? '')][0]).join('');

const payment = ({ id, type, title, amount, state }: WalletTransaction) => ({
  subtitle: title,
  amount: (
    <Body16 fontWeight="medium">
      {Localizer.toSmartCurrency(amount && state === 'paid' ? -amount : (amount ?? 0))}
    </Body16>
  ),
  open: () => navigate('MyWalletTransactionDetails', { transactionId: id, type }),
});

const paymentToJobber = (transaction: WalletTransaction) => ({
  ...payment(transaction),
  title: transaction.user?.first_name,
  picture: <Avatar uri={transaction.user?.avatar} name={transaction.user?.first_name} size={PICTURE} />,
});

const rows = {
  offer: paymentToJobber,
  direct_payment: paymentToJobber,
  subscription_payment: (transaction: WalletTransaction) => ({
    ...payment(transaction),
    title: 'Kavoro Direct',
    picture: <PlanIcon size={PICTURE} />,
  }),
  referral_reward: ({ first_name, last_name, earned_amount }: WalletTransaction) => ({
    title: [first_name, last_name].filter(Boolean).join(' '),
    subtitle: t('Wallet.referralWin'),
    picture: (
      <Shape.Circle.Medium containerStyle={styles.initials}>
        <Body16 aria-hidden color="white" fontWeight="medium">
          {getContactInitials(first_name, last_name)}
        </Body16>
      </Shape.Circle.Medium>
    ),
    amount: (
      <Body16 color="success500" fontWeight="medium">{`+${Localizer.toSmartCurrency(earned_amount ?? 0)}`}</Body16>
    ),
    open: () => navigate('ShareKavoroToFriend'),
  }),
};

/** A newer server may know types that this app doesn't. */
export const hasRow = ({ type }: WalletTransaction) => Object.hasOwn(rows, type);

export const TransactionRow = ({ transaction }: { transaction: WalletTransaction }) => {
  const { title, subtitle, picture, amount, open } = rows[transaction.type](transaction);
  return (
    <List.Large
      divider
      title={title}
      subtitle={subtitle}
      LeftComponent={picture}
      RightComponent={amount}
      override={{
        Title: { fontWeight: 'medium', numberOfLines: 1 },
        Divider: { artworkSize: PICTURE + 2 * spacing.m },
      }}
      onPress={() => {
        void logEvent(EVENTS.openTransaction);
        open();
      }}
    />
  );
};

const styles = StyleSheet.create({ initials: { backgroundColor: colors.gray600 } });
