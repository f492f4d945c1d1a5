import { useState } from 'react';
import { Api } from '../../../../requests/Api';
import { failureOf } from '../../../../services/failure';
import { navigate } from '../../../../services/navigation';
import { openBankPage } from '../../../../services/openBankPage';
import { EVENTS, logEvent } from '../../../../services/reports/analytics';
import type { PaymentChoice } from '../../../../store/actions/direct';
import { useDispatch } from '../../../../store/useDispatch';
import { useStep } from '../Step';
import { relationRequest } from './relationRequest';

interface Activated {
  secure_url?: string;
  relation_id: number;
}

/**
 * Tells whether the relation was created. It outlives the step: a customer on a slow network may leave that, come
 * back and press again, and then waits for the same answer.
 */
let underWay: Promise<boolean> | undefined;

const oneAtATime = (send: () => Promise<boolean>) => {
  underWay ??= send().finally(() => {
    underWay = undefined;
  });
  return underWay;
};

/** How the new relation is to be paid, and the request that creates it. */
export const useActivation = () => {
  const { data, flow } = useStep();
  const [isBusy, setBusy] = useState(false);
  const dispatch = useDispatch();
  const plan = flow.plan ?? undefined;
  const choice = flow.payment ?? { method: data.default_payment_method, iban: data.iban };

  const setChoice = (payment: PaymentChoice) => dispatch({ type: 'SAVE_KAVORO_DIRECT_FLOW_DATA', data: { payment } });
  const forget = (means: 'card' | 'iban') => setChoice({ ...choice, method: null, [means]: undefined });

  const onAnswer = ({ secure_url, relation_id }: Activated) => {
    if (secure_url) {
      openBankPage({
        url: secure_url,
        isPayment: true,
        plan,
        webviewCallback: (mustResetCard) => mustResetCard && forget('card'),
      });
      return false;
    }
    logEvent(EVENTS.new_kavoro_direct_subscription);
    navigate('KavoroDirectSuccessAddRelation', { relationId: relation_id, plan });
    return true;
  };

  const onError = (error: unknown) => {
    const failure = failureOf(error);
    dispatch({ type: 'DISPATCH_ERROR', error: failure.message });
    if (failure.data.must_reset_card) forget('card');
    else if (failure.data.must_reset_mandate) forget('iban');
    return false;
  };

  const send = () =>
    Api.post<Activated>('/direct', relationRequest(flow, choice))
      .then((response) => onAnswer(response.data.data))
      .catch(onError);

  const activate = () => {
    setBusy(true);
    // Once the relation is paid for, the button stays busy.
    oneAtATime(send).then(setBusy);
  };

  return { choice, setChoice, isBusy, activate };
};
