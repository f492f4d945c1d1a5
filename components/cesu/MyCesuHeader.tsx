import { ButtonV2, List, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';
import { WalletCard } from '../wallet/WalletCard';

interface MyCesuHeaderProps {
  amount: number | null;
  processingAmount: number | null;
  goToAddCesu: () => void;
  goToCesuBill: () => void;
}

/** All that stands above the tickets of the CESU account. */
export const MyCesuHeader = ({ amount, processingAmount, goToAddCesu, goToCesuBill }: MyCesuHeaderProps) => (
  <>
    <View style={styles.card}>
      <WalletCard
        fullWidth
        type="ticket"
        title={t('cesu.cesu')}
        amount={amount}
        processingAmount={processingAmount}
        description={t('cesu.cardDescription')}
        buttonTitle={t('cesu.cardButtonTitle')}
        onPress={goToAddCesu}
      />
    </View>
    <List.Title.Heading
      title={t('myCesu.myTickets')}
      RightComponent={
        <ButtonV2.Small
          type="minimal"
          title={t('common.bill')}
          override={{ Title: { color: 'primary500' } }}
          onPress={goToCesuBill}
        />
      }
      containerStyle={styles.heading}
    />
  </>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.m, paddingTop: spacing.s },
  heading: { paddingRight: 0 },
});
