import { t } from '../../services/localizer';
import type { OfferPricing } from '../../store/actions/offers';

export interface PriceLine {
  kind: 'price' | 'fees' | 'taxes' | 'wallet' | 'cesu' | 'voucher';
  label: string;
  /** Negative for what is taken off. */
  amount: number;
}

/** All that a customer reads of a price before paying it. */
export interface Price {
  lines: PriceLine[];
  total: number;
}

interface Terms {
  /** What the jobber is paid for. */
  priceLabel: string;
  useCesu: boolean;
  voucherCode?: string | null;
}

/** The one sum that the server doesn't provide. Added in cents, to avoid rounding errors. */
const deducted = (...amounts: number[]) =>
  amounts.reduce((cents, amount) => cents - Math.round((amount ?? 0) * 100), 0) / 100;

/** What a total is made of, for the recap and for Apple Pay's sheet alike. */
const priceLines = (pricing: OfferPricing, { priceLabel, useCesu, voucherCode }: Terms) => {
  const wallet = deducted(pricing.fees_discount, pricing.wallet);
  const lines: (PriceLine | false)[] = [
    { kind: 'price', label: priceLabel, amount: pricing.price },
    { kind: 'fees', label: t('MyWalletTransactionDetails.fees'), amount: pricing.fees },
    !!pricing.taxes && { kind: 'taxes', label: t('MyWalletTransactionDetails.taxes'), amount: pricing.taxes },
    !!wallet && { kind: 'wallet', label: t('common.wallet'), amount: wallet },
    useCesu && { kind: 'cesu', label: t('cesu.cesu'), amount: deducted(pricing.cesu) },
    !!voucherCode && { kind: 'voucher', label: voucherCode, amount: deducted(pricing.voucher) },
  ];
  return lines.filter((line) => line !== false);
};

export const bookingLines = (pricing: OfferPricing, terms: Omit<Terms, 'priceLabel'>) =>
  priceLines(pricing, { ...terms, priceLabel: t('MyWalletTransactionDetails.jobberAmount') });

export const extraHoursLines = (pricing: OfferPricing, formattedSupHours: string) =>
  priceLines(pricing, {
    priceLabel: `${t('payment.additionnalRemuneration')} (${formattedSupHours})`,
    useCesu: !!pricing.cesu,
  });
