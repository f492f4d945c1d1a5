import { ButtonV2, Input } from '@tornelo/tornelo-ui';
import { useSelector } from 'react-redux';
import { t } from '../../services/localizer';
import { screenMark } from '../../services/navigation';
import { selectLoading } from '../../store/loading';
import { useDispatch } from '../../store/useDispatch';
import type { SignInScreenProps } from './routes';
import { SignInPage } from './SignInPage';

export const LoginRegisterLostPasswordScreen = ({ route }: SignInScreenProps<'LoginRegisterLostPassword'>) => {
  const { email } = route.params;
  const asking = useSelector(selectLoading('lostPassword'));
  const dispatch = useDispatch();

  return (
    <SignInPage title={t('common.lostPassword')}>
      <Input.Text label={t('common.email')} value={email} editable={false} />
      <ButtonV2.Large
        block
        title={t('common.continue')}
        loading={asking}
        onPress={() => dispatch({ type: 'LOST_PASSWORD', email, callback: screenMark() })}
      />
    </SignInPage>
  );
};
