import { useEffect, useRef, useState } from 'react';
import { Api } from '../../../../requests/Api';
import { failureOf } from '../../../../services/failure';
import { t } from '../../../../services/localizer';
import type { DirectPlan, DirectVoucher } from '../../../../store/actions/direct';
import { useDispatch } from '../../../../store/useDispatch';

const askVoucher = async (code: string, plan: DirectPlan): Promise<DirectVoucher> => {
  const { data } = await Api.get<{ body: string; price_after_reduction: number }>('/direct/voucher', { code, plan });
  return { code, body: data.data.body, newPrice: data.data.price_after_reduction };
};

/** Asks about a code that was accepted earlier: what it is worth now, or why it no longer counts. */
export const askVoucherAgain = (
  code: string,
  plan: DirectPlan,
): Promise<{ voucher?: DirectVoucher; refusal?: string }> =>
  askVoucher(code, plan).then(
    (voucher) => ({ voucher }),
    (error) => {
      const { kind, summary } = failureOf(error, t('alert.invalidVoucher'));
      if (kind !== 'refused') throw error;
      return { refusal: summary };
    },
  );

/** Asks what a code that was typed for another plan is worth on this one. */
export const useMovedVoucher = (plan: DirectPlan, moved: DirectVoucher | null) => {
  const code = moved?.newPrice === undefined ? moved?.code : undefined;
  const dispatch = useDispatch();
  useEffect(() => {
    if (!code) return;
    let isWanted = true;
    askVoucherAgain(code, plan).then(
      ({ voucher = null, refusal }) => {
        if (!isWanted) return;
        dispatch({ type: 'SAVE_DIRECT_VOUCHER', voucher });
        if (refusal) dispatch({ type: 'DISPATCH_ERROR', error: refusal });
      },
      // The code stays, and is asked again before anything is paid.
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [code, plan]);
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
        dispatch({ type: 'DISPATCH_ERROR', error: failureOf(error, t('alert.invalidVoucher')).summary }),
      )
      .finally(() => setBusy(false));
  };
  return { check, isBusy };
};
