import { Keyboard } from 'react-native';
import { beginSession } from '../../requests/session';
import { close, navigate, navigationRef } from '../../services/navigation';
import type { LoginPayload } from '../../services/records';
import type { ParamsOf } from '../../services/routeParams';

/** Closes the sign-in screens and opens `Loading`, where every sign-in takes effect. */
export const completeSignIn = (
  { token, language, country, currency, id }: Partial<LoginPayload>,
  redirect?: () => void,
) => {
  const pages = navigationRef.getRootState()?.routes.findLast(({ name }) => name === 'LoginRegisterNavigator');
  const { redirect: awaited } = (pages?.params ?? {}) as NonNullable<ParamsOf<'LoginRegisterNavigator'>>;
  beginSession();
  Keyboard.dismiss();
  close('LoginRegisterNavigator');
  navigate('Loading', {
    type: 'email-login',
    token,
    language,
    country,
    currency,
    id,
    // What these pages stand before now: whoever has left them may have given up what was to follow, or changed it.
    redirect: redirect && awaited,
  });
};
