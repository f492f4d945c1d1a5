import { Keyboard } from 'react-native';
import { close, navigate } from '../../services/navigation';
import type { LoginPayload } from '../../services/records';

/** Closes the sign-in screens and opens `Loading`, where every sign-in takes effect. */
export const completeSignIn = (
  { token, language, country, currency, id }: Partial<LoginPayload>,
  redirect?: () => void,
) => {
  Keyboard.dismiss();
  close('LoginRegisterNavigator');
  navigate('Loading', { type: 'email-login', token, language, country, currency, id, redirect });
};
