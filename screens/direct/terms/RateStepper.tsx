import { ListStepper, Localizer } from '@tornelo/tornelo-ui';
import { t } from '../../../services/localizer';
import { type Bounds, within } from './amounts';

interface RateStepperProps {
  rate: number;
  bounds: Partial<Bounds>;
  onChange: (rate: number) => void;
}

/** The hourly rate, by steps of one. */
export const RateStepper = ({ rate, bounds, onChange }: RateStepperProps) => {
  const min = bounds.min ?? 0;
  const max = bounds.max ?? Number.POSITIVE_INFINITY;
  return (
    <ListStepper
      title={t('kavoroDirect.addRelation.prestaHourlyRate')}
      displayValue={Localizer.toSmartCurrency(rate)}
      stepperSubtitle={t('categories.perHour')}
      leftDisabled={rate <= min}
      rightDisabled={rate >= max}
      onLeftPress={() => onChange(within(rate - 1, { min, max }))}
      onRightPress={() => onChange(within(rate + 1, { min, max }))}
    />
  );
};
