import { Body14, Card, colors, H4, spacing } from '@tornelo/tornelo-ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Localizer, t } from '../../services/localizer';

interface ReferralInformationProps {
  amount: number;
  nbReferrals?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What the customer's link has earned, and how many friends came by it. */
export const ReferralInformation = ({ amount, nbReferrals = 0, containerStyle }: ReferralInformationProps) => (
  <Card containerStyle={containerStyle} override={{ Container: styles.row }}>
    <Figure value={Localizer.toSmartCurrency(amount)} label={t('ReferralInformation.block1.description')} />
    <View style={styles.line} />
    <Figure value={String(nbReferrals)} label={t('common.referrals')} />
  </Card>
);

const Figure = ({ value, label }: { value: string; label: string }) => (
  <View accessible style={styles.figure}>
    <H4>{value}</H4>
    <Body14 color="gray600" textAlign="center">
      {label}
    </Body14>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  line: { width: 1, backgroundColor: colors.gray100 },
  figure: { flex: 1, alignItems: 'center', padding: spacing.m },
});
