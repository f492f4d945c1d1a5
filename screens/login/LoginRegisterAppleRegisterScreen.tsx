import { t } from '../../services/localizer';
import { useDispatch } from '../../store/useDispatch';
import { completeSignIn } from './completeSignIn';
import { RegisterConsent } from './RegisterConsent';
import type { SignInScreenProps } from './routes';
import { SignInPage } from './SignInPage';

/** Apple has told who the customer is: only the choices are left. */
export const LoginRegisterAppleRegisterScreen = ({ route }: SignInScreenProps<'LoginRegisterAppleRegister'>) => {
  const { appleToken, email, password, first_name, last_name } = route.params;
  const dispatch = useDispatch();

  return (
    <SignInPage title={t('loginRegister.finishRegister')}>
      <RegisterConsent
        register={(choices) =>
          dispatch({
            type: 'REGISTER',
            email,
            password,
            firstName: first_name,
            lastName: last_name,
            appleToken,
            ...choices,
            callback: (login) => completeSignIn(login),
          })
        }
      />
    </SignInPage>
  );
};
