import { useRef } from 'react';
import { t } from '../../services/localizer';
import { close, navigate } from '../../services/navigation';
import { EVENTS, logEvent } from '../../services/reports/analytics';
import type { ParamsOf } from '../../services/routeParams';
import type { VipAnswer } from '../../store/actions/profile';
import { useDispatch } from '../../store/useDispatch';

const CONFIRMED = 200;
const REFUSED = 422;

/** What a bank's page posts when it ends. */
interface ThreeDSecureMessage {
  status: number;
  data: VipAnswer & { job_id?: number; inbox_id?: number; relation_id?: number; must_reset_card?: boolean };
  error_message?: string;
}

/** Pages post all sorts of things: only JSON with a numeric status is meant for us. */
const readMessage = (posted: unknown): ThreeDSecureMessage | undefined => {
  try {
    const { status, data, error_message } = JSON.parse(posted as string);
    if (typeof status !== 'number') return;
    return { status, data: data ?? {}, error_message: typeof error_message === 'string' ? error_message : undefined };
  } catch {
    return;
  }
};

/** Leads on from a bank's page as its message says. */
export const usePaymentMessages = (params: ParamsOf<'WebView'>) => {
  const { isPayment, noAction, jobber, offerId, relationId, plan, totalFeeForFirebaseEvent } = params;
  const dispatch = useDispatch();
  const outcome = useRef<number>(undefined);

  /** An offer's row closes this page by itself, with the one that paid: that would otherwise show in between. */
  const confirm = ({ data }: ThreeDSecureMessage) => {
    if (!isPayment) {
      dispatch({ type: 'VALIDATE_3D_SECURE_PAY_OFFER', data, jobber: jobber!, offerId: offerId! });
    } else if (data.job_id || jobber) {
      // Only a booking comes with a jobber: it stands even when the page doesn't name the job.
      const booking = { jobId: data.job_id, discussionId: data.inbox_id, totalFeeForFirebaseEvent };
      dispatch({ type: 'VALIDATE_3D_SECURE', jobber: jobber!, ...booking });
    } else if (noAction) {
      dispatch({ type: 'DISPATCH_SUCCESS', success: t('alert.changeSavedPayment') });
      navigate('KavoroDirectManageRelation', { relationId: relationId!, haveToReset: true });
      close('WebView');
    } else {
      void logEvent(EVENTS.new_kavoro_direct_subscription);
      navigate('KavoroDirectSuccessAddRelation', { relationId: data.relation_id, plan });
      close('WebView');
    }
  };
  const refuse = ({ data, error_message }: ThreeDSecureMessage) => {
    params.webviewCallback?.(data.must_reset_card === true);
    dispatch({ type: 'DISPATCH_ERROR', error: error_message || t('alert.error') });
    close('WebView');
  };

  return (posted: unknown) => {
    const message = readMessage(posted);
    // A page may post twice. Nothing counts after a confirmation, but one may follow a refusal.
    if (!message || outcome.current === CONFIRMED || outcome.current === message.status) return;
    if (message.status === CONFIRMED) confirm(message);
    else if (message.status === REFUSED) refuse(message);
    else return;
    outcome.current = message.status;
  };
};
