import { Keyboard } from 'react-native';
import { beginSession } from '../../requests/session';
import { close, navigate, openRoutes } from '../../services/navigation';
import type { LoginPayload } from '../../services/records';
import type { ParamsOf } from '../../services/routeParams';

/** Closes the sign-in screens and opens `Loading`, where every sign-in takes effect. */
export const completeSignIn = (
  { token, language, country, currency, id }: Partial<LoginPayload>,
  redirect?: () => void,
) => {
  const pages = openRoutes().findLast(({ name }) => name === 'LoginRegisterNavigator');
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
    // As the sign-in pages have it by now: the customer may have left them meanwhile, and opened them for something else.
    redirect: redirect && awaited,
  });
};
