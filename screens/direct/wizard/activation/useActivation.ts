import { failureOf } from '../../../../services/failure';
import { navigate } from '../../../../services/navigation';
import { openBankPage } from '../../../../services/openBankPage';
import { EVENTS, logEvent } from '../../../../services/reports/analytics';
import type { Answer } from '../../../../store/actions';
import type { PaymentChoice } from '../../../../store/actions/direct';
import { useDispatch } from '../../../../store/useDispatch';
import { useStep } from '../Step';
import { relationRequest } from './relationRequest';

/** How the new relation is to be paid, and the request that creates it. */
export const useActivation = () => {
  const { data, flow } = useStep();
  const dispatch = useDispatch();
  const plan = flow.plan ?? undefined;
  const choice = flow.payment ?? { method: data.default_payment_method, iban: data.iban };

  const setChoice = (payment: PaymentChoice) => dispatch({ type: 'SAVE_KAVORO_DIRECT_FLOW_DATA', data: { payment } });
  const forget = (means: 'card' | 'iban') => setChoice({ ...choice, method: null, [means]: undefined });

  const onAnswer = ({ secure_url, relation_id }: Answer<'ACTIVATE_RELATION'>) => {
    if (secure_url) {
      openBankPage({
        url: secure_url,
        isPayment: true,
        plan,
        webviewCallback: (mustResetCard) => mustResetCard && forget('card'),
      });
      return;
    }
    logEvent(EVENTS.new_kavoro_direct_subscription);
    navigate('KavoroDirectSuccessAddRelation', { relationId: relation_id, plan });
  };

  const onError = (error: unknown) => {
    const { data } = failureOf(error);
    if (data.must_reset_card) forget('card');
    else if (data.must_reset_mandate) forget('iban');
  };

  const activate = () =>
    dispatch({
      type: 'ACTIVATE_RELATION',
      params: relationRequest(flow, choice),
      callback: onAnswer,
      errorCallback: onError,
    });

  return { choice, setChoice, activate };
};
