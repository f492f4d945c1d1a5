import type { ImageSourcePropType } from 'react-native';
import { Localizer, t } from '../../services/localizer';
import { hasApplePay } from '../../services/platform/applePay';
import { EVENTS, logEvent } from '../../services/reports/analytics';
import type { CardKind, PaymentType } from '../../store/actions/offers';

export type PaymentMethod = {
  title: string;
  icon: ImageSourcePropType;
  /** The payment types that it covers, including the server's names for cards. */
  value: string[];
} & ({ type: CardKind; canEdit: true } | { type: Exclude<PaymentType, CardKind>; canEdit: false });

const applePay: PaymentMethod = {
  type: 'apple_pay',
  title: 'Apple Pay',
  icon: require('../../assets/payment/logos/apple_pay.png'),
  canEdit: false,
  value: ['apple_pay'],
};

const everywhere: PaymentMethod[] = [
  {
    type: 'visa_mastercard',
    title: 'Visa / Mastercard',
    icon: require('../../assets/payment/logos/visa_mastercard.png'),
    canEdit: true,
    value: ['visa', 'mastercard', 'visa_mastercard'],
  },
  {
    type: 'paypal',
    title: 'Paypal',
    icon: require('../../assets/payment/logos/paypal.png'),
    canEdit: false,
    value: ['paypal'],
  },
  {
    type: 'amex',
    title: 'American Express',
    icon: require('../../assets/payment/logos/amex.png'),
    canEdit: true,
    value: ['amex'],
  },
  {
    type: 'maestro',
    title: 'Maestro',
    icon: require('../../assets/payment/logos/maestro.png'),
    canEdit: true,
    value: ['maestro'],
  },
];

/** The ways to pay on this device. Unless silent, it tells analytics that Apple Pay is among them. */
export const getPaymentMethods = (silent = false) => {
  if (hasApplePay && !silent) void logEvent(EVENTS.apple_pay_button_available);
  return [...(hasApplePay ? [applePay] : []), ...everywhere];
};

/** The way to pay that covers a kind, or a saved card's `card_type`. */
export const paymentMethodOf = (kind?: string | null) =>
  getPaymentMethods(true).find(({ value }) => value.includes(kind ?? ''));

interface Proposal {
  defaultPaymentMethod?: string | null;
  haveCreditCard?: unknown;
}

/** What the server proposes if this device has it, else the saved card. */
export const getDefaultPaymentMethod = ({
  defaultPaymentMethod,
  haveCreditCard,
}: Proposal): PaymentType | undefined => {
  const proposed = getPaymentMethods().find(({ type }) => type === defaultPaymentMethod);
  return proposed?.type ?? (defaultPaymentMethod && haveCreditCard ? 'visa_mastercard' : undefined);
};

export const formatCreditCard = (cardNumber: string) =>
  t('bookJobberPaymentList.cardPlaceholder', { value: cardNumber.slice(-4) });

export const canUseApplePay = (amount = 0) => hasApplePay && amount > 0;
export const getApplePayCountryCode = () => Localizer.country.toUpperCase();
export const getApplePayCurrencyCode = () => (Localizer.country === 'ch' ? 'CHF' : 'EUR');
