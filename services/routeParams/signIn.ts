import type { PagerPage } from '@tornelo/tornelo-ui';
import type { LoginPayload } from '../records';

type Redirect = () => void;

export interface SignInParams {
  Loading: ({ type: 'logout' } | ({ type: 'email-login' } & Partial<LoginPayload>)) & {
    redirect?: Redirect;
    /** Device-store keys that a sign-out leaves. */
    keep?: string[];
  };
  LoginRegisterNavigator: { redirect?: Redirect; customTitle?: string; customDescription?: string } | undefined;
  OnboardingSwiper: { pages: PagerPage[]; onComplete?: () => void; closable?: boolean };
}
