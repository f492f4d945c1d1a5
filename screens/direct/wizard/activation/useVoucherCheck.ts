import { useEffect, useRef, useState } from 'react';
import { Api } from '../../../../requests/Api';
import { failureOf } from '../../../../services/failure';
import { t } from '../../../../services/localizer';
import type { DirectPlan, DirectVoucher } from '../../../../store/actions/direct';
import { useDispatch } from '../../../../store/useDispatch';

/** Asks what a code is worth on a plan, and tells the customer. */
export const useVoucherCheck = (plan: DirectPlan, onValid: (voucher: DirectVoucher) => void) => {
  const [isBusy, setBusy] = useState(false);
  const dispatch = useDispatch();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const check = (code: string) => {
    if (isBusy) return;
    setBusy(true);
    Api.get<{ body: string; price_after_reduction: number }>('/direct/voucher', { code, plan })
      .then(({ data: { data } }) => {
        // The customer may have gone back and chosen another plan, to which this price doesn't apply.
        if (!isOpen.current) return;
        onValid({ code, body: data.body, newPrice: data.price_after_reduction });
        dispatch({ type: 'DISPATCH_SUCCESS', success: t('alert.addVoucher') });
      })
      .catch((error) =>
        dispatch({ type: 'DISPATCH_ERROR', error: failureOf(error, t('alert.invalidVoucher')).message }),
      )
      .finally(() => setBusy(false));
  };
  return { check, isBusy };
};
