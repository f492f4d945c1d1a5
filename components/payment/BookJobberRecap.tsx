import { t } from '../../services/localizer';
import type { OfferPricing } from '../../store/actions/offers';
import { PriceRecap } from './PriceRecap';
import { bookingLines } from './priceLines';

interface BookJobberRecapProps {
  pricing: OfferPricing;
  useCesu: boolean;
  voucherCode?: string | null;
  removePromoCode: () => void;
}

export const BookJobberRecap = ({ pricing, removePromoCode, ...terms }: BookJobberRecapProps) => (
  <PriceRecap
    lines={bookingLines(pricing, terms)}
    total={pricing.total}
    totalLabel={t('common.total')}
    explained={['fees', 'taxes', 'wallet']}
    removePromoCode={removePromoCode}
  />
);
