import { useState } from 'react';
import { Api } from '../../../../requests/Api';
import { EVENTS, logEvent } from '../../../../services/analytics';
import { failureOf } from '../../../../services/failure';
import { t } from '../../../../services/localizer';
import { navigate } from '../../../../services/navigation';
import type { DirectVoucher } from '../../../../store/actions/direct';
import { useDispatch } from '../../../../store/useDispatch';
import type { PaymentChoice } from '../../shared/paymentChoice';
import { useStep } from '../Step';
import { relationRequest } from './relationRequest';

interface Activated {
  secure_url?: string;
  relation_id: number;
}

/** Outlives the step: a customer on a slow network may leave it, come back and press again. */
let isUnderWay = false;

const send = (request: object) => {
  isUnderWay = true;
  return Api.post<Activated>('/direct', request).finally(() => {
    isUnderWay = false;
  });
};

/** How the new relation is to be paid, and the request that creates it. */
export const useActivation = (voucher: DirectVoucher | null) => {
  const { data, flow } = useStep();
  const [choice, setChoice] = useState<PaymentChoice>({ method: data.default_payment_method, iban: data.iban });
  const [isBusy, setBusy] = useState(false);
  const dispatch = useDispatch();
  const plan = flow.plan ?? undefined;

  const forget = (means: 'card' | 'iban') => setChoice((now) => ({ ...now, method: null, [means]: undefined }));

  const onAnswer = ({ secure_url, relation_id }: Activated) => {
    if (!secure_url) {
      // The button stays busy: this relation is paid for.
      logEvent(EVENTS.new_kavoro_direct_subscription);
      return navigate('KavoroDirectSuccessAddRelation', { relationId: relation_id, plan });
    }
    setBusy(false);
    navigate('WebView', {
      headerTitle: t('offers.confirmPayment'),
      url: secure_url,
      isPayment: true,
      plan,
      webviewCallback: (mustResetCard) => mustResetCard && forget('card'),
    });
  };

  const onError = (error: unknown) => {
    const failure = failureOf(error);
    dispatch({ type: 'DISPATCH_ERROR', error: failure.message });
    if (failure.data.must_reset_card) forget('card');
    else if (failure.data.must_reset_mandate) forget('iban');
    setBusy(false);
  };

  const activate = () => {
    if (isUnderWay) return;
    setBusy(true);
    send(relationRequest(flow, choice, voucher))
      .then((response) => onAnswer(response.data.data))
      .catch(onError);
  };

  return { choice, setChoice, isBusy, activate };
};
