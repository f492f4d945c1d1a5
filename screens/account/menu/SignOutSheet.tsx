import type { BottomModalHandle } from '@tornelo/tornelo-ui';
import type { RefObject } from 'react';
import { useSelector } from 'react-redux';
import { QuestionSheet } from '../../../components/sheets/QuestionSheet';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import { selectLoading } from '../../../store/loading';
import { useDispatch } from '../../../store/useDispatch';

/** Lets the sheet slide away before the next page comes. */
const LOADING_DELAY = 500;

/** Asks whether to sign out, and stays open until the server has answered. */
export const SignOutSheet = ({ ref }: { ref: RefObject<BottomModalHandle | null> }) => {
  const signingOut = useSelector(selectLoading('logout'));
  const dispatch = useDispatch();

  const signOut = () =>
    dispatch({
      type: 'LOGOUT',
      callback: () => {
        ref.current?.close();
        setTimeout(() => navigate('Loading', { type: 'logout' }), LOADING_DELAY);
      },
    });

  return (
    <QuestionSheet
      ref={ref}
      title={t('logout.modalTitle')}
      text={t('logout.modalDescription')}
      cancelTitle={t('common.cancel')}
      confirmTitle={t('logout.confirmLogout')}
      onConfirm={signOut}
      loading={signingOut}
    />
  );
};
