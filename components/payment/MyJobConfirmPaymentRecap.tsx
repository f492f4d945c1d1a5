import { List } from '@tornelo/tornelo-ui';
import { t } from '../../services/localizer';
import type { ExtraHoursPricing } from '../../store/actions/offers';
import { PriceRecap } from './PriceRecap';
import { extraHoursLines } from './priceLines';
import { SecurePayment } from './SecurePayment';

interface MyJobConfirmPaymentRecapProps {
  pricing: ExtraHoursPricing[];
  nbHours: number;
  formattedSupHours: string;
}

export const MyJobConfirmPaymentRecap = ({ pricing, nbHours, formattedSupHours }: MyJobConfirmPaymentRecapProps) => {
  const entry = pricing.find(({ nb_hours }) => nb_hours === nbHours);
  if (!entry) return null;
  return (
    <>
      <List.Title.Heading title={t('jobFlow.recap')} RightComponent={<SecurePayment />} />
      <PriceRecap
        lines={extraHoursLines(entry, formattedSupHours)}
        total={entry.total}
        totalLabel={t('common.totalAmount')}
        explained={['fees']}
        muted={['taxes', 'wallet', 'cesu']}
      />
    </>
  );
};
