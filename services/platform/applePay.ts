import { Platform } from 'react-native';
import { needNativeSide } from './nativeSide';

export const hasApplePay = Platform.OS === 'ios';

export interface SummaryItem {
  label: string;
  amount: number;
}

export interface ApplePayRequest {
  merchantIdentifier: string;
  countryCode: string;
  currencyCode: string;
  items: SummaryItem[];
  /** Its label names the merchant. */
  total: SummaryItem;
}

/** The library has no code of its own for a sheet that the customer has closed. */
const isDismissal = (error: unknown) => (error as { code?: string } | null)?.code === 'payment_error';

/** Shows the payment sheet; null when the customer closes it. Once authorised, it stays up until `complete`. */
export const showApplePaySheet = async ({ items, total, ...merchant }: ApplePayRequest) => {
  needNativeSide('Payments');
  const { PaymentComplete, PaymentMethodNameEnum, PaymentRequest, SupportedNetworkEnum } = await import(
    '@rnw-community/react-native-payments'
  );
  const { Amex, CartesBancaires, Maestro, Mastercard, Visa } = SupportedNetworkEnum;
  const line = ({ label, amount }: SummaryItem) => ({
    label,
    amount: { currency: merchant.currencyCode, value: amount.toFixed(2) },
  });
  const request = new PaymentRequest(
    [
      {
        supportedMethods: PaymentMethodNameEnum.ApplePay,
        data: { ...merchant, supportedNetworks: [Visa, Mastercard, CartesBancaires, Amex, Maestro] },
      },
    ],
    { displayItems: items.map(line), total: line(total) },
  );

  try {
    const response = await request.show();
    const { paymentData, paymentMethod, transactionIdentifier } = response.details.applePayToken;
    return {
      // The platform hands over text, which the library has parsed.
      token: {
        paymentData: JSON.stringify(paymentData),
        paymentMethod: { network: paymentMethod.network },
        transactionIdentifier,
      },
      complete: (isPaid: boolean) => response.complete(isPaid ? PaymentComplete.SUCCESS : PaymentComplete.FAIL),
    };
  } catch (error) {
    if (isDismissal(error)) return null;
    throw error;
  }
};
