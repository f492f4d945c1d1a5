import { storedValue } from '@tornelo/tornelo-ui';
import { resetLocalStorage } from '../services/account/resetLocalStorage';
import { attempt } from '../services/attempt';
import { failureOf } from '../services/failure';
import { facebookToken } from '../services/platform/facebook';
import type { SignInRequests, SocialSignInAnswer } from '../store/actions/signIn';
import { del, get, mustHave, post } from './Api';
import type { Rows } from './row';
import { SIGN_OUT_PATH } from './statusHandling';

/** Only a "login" answer signs in; the others lead to a further page. */
const socialSignIn = async (path: string, body: object) => {
  const sent = post<SocialSignInAnswer>(path, body);
  return (await sent).data.data.action === 'login' ? mustHave('token', sent) : sent;
};

export const signIn: Rows<keyof SignInRequests> = {
  VERIFY_EMAIL: {
    toast: { error: true },
    send: ({ email }) => get('/sessions/new', { email }),
  },
  LOGIN_EMAIL: {
    toast: { error: true },
    send: ({ email, password, appleToken }) =>
      mustHave('token', post('/sessions', { email, password, apple_id: appleToken })),
  },
  LOGIN_FACEBOOK: {
    busy: false,
    send: async () => {
      const access_token = await facebookToken();
      return access_token ? socialSignIn('/sessions/facebook', { access_token }) : null;
    },
  },
  LOGIN_APPLE: {
    busy: false,
    send: ({ token, email, firstName, lastName }) =>
      socialSignIn('/sessions/apple', { apple_id: token, email, first_name: firstName, last_name: lastName }),
    reply: (answer, { token }) => ({ ...answer, appleToken: token }),
  },
  LOGOUT: {
    toast: { error: true },
    send: async () => {
      const sent = del(SIGN_OUT_PATH, { expo_token: await storedValue<string>('pushNotificationToken') });
      // Whoever the server no longer knows is signed out there already.
      return sent.catch((error) => (failureOf(error).kind === 'signedOut' ? error.response : Promise.reject(error)));
    },
    reply: () => undefined,
    // Cleared right away: many customers close the app before the sign-out page would do it.
    after: () => attempt(resetLocalStorage),
  },
};
