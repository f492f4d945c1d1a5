import {
  Body16,
  ButtonV2,
  Caption,
  colors,
  Display,
  List,
  Localizer,
  radius,
  SidewaysRow,
  spacing,
} from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import type { Wallet } from '../../store/wallet';
import { PaymentLogo } from '../payment/PaymentLogo';
import { formatCreditCard, paymentMethodOf } from '../payment/paymentMethods';
import { formatBalance, WalletCard } from './WalletCard';

interface MyWalletHeaderProps
  extends Pick<
    Wallet,
    | 'totalAmount'
    | 'torneloAmount'
    | 'cesuAmount'
    | 'refundInProgress'
    | 'canAskForRefund'
    | 'creditCard'
    | 'isCardKnown'
  > {
  isLoading: boolean;
  showRefundModal: () => void;
  onRemoveCreditCard: () => void;
  onShowWalletDetails: () => void;
}

/** All that stands above the wallet's history. */
export const MyWalletHeader = ({
  torneloAmount,
  cesuAmount,
  refundInProgress,
  creditCard,
  isLoading,
  ...header
}: MyWalletHeaderProps) => {
  const hasCesu = Localizer.locale === 'fr';
  const logo = paymentMethodOf(creditCard?.card_type)?.icon;
  return (
    <>
      <View style={styles.total}>
        <Display textAlign="center">{formatBalance(header.totalAmount)}</Display>
        <Caption color="muted" textAlign="center">
          {t('myWallet.amountDescription')}
        </Caption>
      </View>
      <SidewaysRow contentContainerStyle={styles.cards}>
        <WalletCard
          title={t('common.wallet')}
          amount={torneloAmount}
          description={t('walletCard.description')}
          buttonTitle={t(refundInProgress ? 'walletCard.refundInProgress' : 'walletCard.buttonTitle')}
          disabled={!header.canAskForRefund || !!refundInProgress}
          isLoading={isLoading && torneloAmount === null}
          fullWidth={!hasCesu}
          onPress={header.showRefundModal}
          onShowWalletDetails={header.onShowWalletDetails}
        />
        {hasCesu && (
          <WalletCard
            type="cesu"
            title={t('cesu.cesu')}
            amount={cesuAmount}
            description={t('cesu.cardDescription')}
            buttonTitle={t('myWallet.seeCesuTickets')}
            isLoading={isLoading && cesuAmount === null}
            onPress={() => navigate('MyCesu')}
          />
        )}
      </SidewaysRow>
      <List.Title.Heading title={t('common.paymentMethod')} />
      {creditCard?.card_number && creditCard.card_type ? (
        <View style={styles.savedCard}>
          <List.Compact
            title={formatCreditCard(creditCard.card_number)}
            chevron={false}
            LeftComponent={!!logo && <PaymentLogo icon={logo} />}
            RightComponent={
              <ButtonV2.Small
                type="minimal"
                title={t('common.remove')}
                override={{ Title: { color: 'danger500' } }}
                onPress={header.onRemoveCreditCard}
              />
            }
            containerStyle={styles.savedCardRow}
          />
        </View>
      ) : (
        <Body16 color="gray600" style={styles.noCard}>
          {header.isCardKnown ? t('walletHeader.noPaymentMethod') : '–'}
        </Body16>
      )}
      <List.Title.Heading title={t('Wallet.history')} />
    </>
  );
};

const styles = StyleSheet.create({
  total: { paddingHorizontal: spacing.m, paddingTop: spacing.s },
  cards: { gap: spacing.s, paddingHorizontal: spacing.m, paddingTop: spacing.ml, paddingBottom: spacing.s },
  savedCard: {
    marginHorizontal: spacing.m,
    marginVertical: spacing.s,
    borderWidth: 1,
    borderColor: colors.gray100,
    borderRadius: radius.medium,
  },
  savedCardRow: { paddingVertical: spacing.s, paddingRight: spacing.xs },
  noCard: { paddingHorizontal: spacing.m, paddingVertical: spacing.s },
});
