import { Alert, Stepper, spacing } from '@tornelo/tornelo-ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Localizer, t } from '../../../services/localizer';
import { RemunerationGauge } from './RemunerationGauge';
import { rateGap } from './rateGap';
import { ShareNote } from './ShareNote';

interface FormHourlyRateProps {
  value: number;
  min: number;
  max: number;
  onLeftPress: () => void;
  onRightPress: () => void;
  displayValue: string;
  description?: string;
  /** The recommended rate. */
  defaultValue?: number;
  nb_jobbers: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What the customer offers for an hour, beside what is recommended. */
export const FormHourlyRate = ({
  displayValue,
  defaultValue,
  nb_jobbers,
  containerStyle,
  ...stepper
}: FormHourlyRateProps) => (
  <View style={containerStyle}>
    <Stepper.Large {...stepper} formattedValue={displayValue} />
    <RemunerationGauge percent={rateGap(stepper.value, defaultValue)} containerStyle={styles.gauge} />
    <ShareNote nb_jobbers={nb_jobbers} nb_hours={1} />
    {defaultValue ? (
      <Alert.Low subtitle={t('categories.hourlyRateValue', { value: Localizer.toSmartCurrency(defaultValue) })} />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  gauge: { alignSelf: 'center', marginVertical: spacing.m },
});
