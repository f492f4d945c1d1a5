import { ButtonV2, colors } from '@tornelo/tornelo-ui';
import { useRef } from 'react';
import { attempt } from '../../services/attempt';
import { t } from '../../services/localizer';
import { type SummaryItem, showApplePaySheet } from '../../services/platform/applePay';
import { settings } from '../../services/settings';
import type { ApplePayToken } from '../../store/actions/offers';
import { useDispatch } from '../../store/useDispatch';
import { getApplePayCountryCode, getApplePayCurrencyCode } from './paymentMethods';

const titles = { book: 'applePay.book', pay: 'applePay.pay' } as const;

interface ApplePayButtonProps {
  type: keyof typeof titles;
  amount: number;
  /** What the amount is made of. */
  paymentSummaryItems: SummaryItem[];
  disabled?: boolean;
  /** The sheet stays up until `complete` tells it how the payment ended. */
  onTokenReceived: (token: ApplePayToken, complete: (isPaid: boolean) => void) => void;
}

export const ApplePayButton = ({
  type,
  amount,
  paymentSummaryItems,
  disabled,
  onTokenReceived,
}: ApplePayButtonProps) => {
  const dispatch = useDispatch();
  const isAsking = useRef(false);

  const ask = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    const sheet = await attempt(() =>
      showApplePaySheet({
        merchantIdentifier: settings.APPLE_PAY_MERCHANT_IDENTIFIER,
        countryCode: getApplePayCountryCode(),
        currencyCode: getApplePayCurrencyCode(),
        items: paymentSummaryItems,
        total: { label: 'Kavoro', amount },
      }),
    );
    isAsking.current = false;
    if (sheet === undefined) dispatch({ type: 'DISPATCH_ERROR', error: t('alert.error') });
    else if (sheet) onTokenReceived(sheet.token, (isPaid) => void attempt(() => sheet.complete(isPaid)));
  };

  return (
    <ButtonV2.Large
      block
      title={t(titles[type])}
      disabled={disabled}
      onPress={ask}
      override={{ Container: { backgroundColor: colors.gray900 } }}
    />
  );
};
