import type { PagerPage } from '@tornelo/tornelo-ui';
import type { RouteName, TabName } from './routes';

/** What a completed sign-in or registration brings. */
export interface LoginPayload {
  token: string;
  language: 'fr' | 'fr_CH' | 'fr_BE' | 'fr_LU' | 'nl' | 'nl_NL';
  country: 'fr' | 'be' | 'ch' | 'lu' | 'nl';
  currency: '€' | 'CHF';
  id: number;
}

type Redirect = () => void;

/** Parameters by route; a route that isn't here takes any. */
interface RouteParams {
  Loading: ({ type: 'logout' } | ({ type: 'email-login' } & Partial<LoginPayload>)) & {
    redirect?: Redirect;
    /** Device-store keys that a sign-out leaves. */
    keep?: string[];
  };
  LoginRegisterNavigator: { redirect?: Redirect; customTitle?: string; customDescription?: string } | undefined;
  MyJobDetails: { jobId: number | string; withTransitionAnimation?: boolean };
  OnboardingSwiper: { pages: PagerPage[]; onComplete?: () => void; closable?: boolean };
  SearchCategory: { autofocus?: boolean; event?: string } | undefined;
  WebView: { url: string; headerTitle?: string };
}

export type ParamsOf<Name extends RouteName | TabName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : Record<string, unknown> | undefined;
