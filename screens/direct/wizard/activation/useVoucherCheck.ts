import { useEffect, useRef, useState } from 'react';
import { Api } from '../../../../requests/Api';
import { failureOf } from '../../../../services/failure';
import { t } from '../../../../services/localizer';
import type { DirectPlan, DirectVoucher } from '../../../../store/actions/direct';
import { useDispatch } from '../../../../store/useDispatch';

export const askVoucher = async (code: string, plan: DirectPlan): Promise<DirectVoucher> => {
  const { data } = await Api.get<{ body: string; price_after_reduction: number }>('/direct/voucher', { code, plan });
  return { code, body: data.data.body, newPrice: data.data.price_after_reduction };
};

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
    askVoucher(code, plan)
      .then((voucher) => {
        // The customer may have gone back and chosen another plan, to which this price doesn't apply.
        if (!isOpen.current) return;
        onValid(voucher);
        dispatch({ type: 'DISPATCH_SUCCESS', success: t('alert.addVoucher') });
      })
      .catch((error) =>
        dispatch({ type: 'DISPATCH_ERROR', error: failureOf(error, t('alert.invalidVoucher')).message }),
      )
      .finally(() => setBusy(false));
  };
  return { check, isBusy };
};
