import { Caption, H2, H3, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../services/localizer';
import { RemunerationGauge } from './RemunerationGauge';
import { rateGap } from './rateGap';

interface BigBudgetEstimationProps {
  budget: string | number;
  fee: string | number;
  currentHourlyRate: number;
  /** The recommended rate. */
  defaultHourlyRate?: number;
}

/** What the job will cost, and how attractive that is. */
export const BigBudgetEstimation = ({
  budget,
  fee,
  currentHourlyRate,
  defaultHourlyRate,
}: BigBudgetEstimationProps) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <View style={styles.label}>
        <H3>{t('common.estimatedBudget')}</H3>
        <Caption color="muted">{t('bigBudgetEstimation.fees', { fees: fee })}</Caption>
      </View>
      <H2>{budget}</H2>
    </View>
    <RemunerationGauge percent={rateGap(currentHourlyRate, defaultHourlyRate)} containerStyle={styles.gauge} />
    <Caption color="muted" textAlign="center">
      {t('bigBudgetEstimation.information')}
    </Caption>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: spacing.s, paddingHorizontal: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  label: { flex: 1 },
  gauge: { alignSelf: 'center' },
});
