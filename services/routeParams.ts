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

/** Somebody with a face, as far as a screen shows it. */
export interface Person {
  first_name: string;
  avatar: string | null;
}

type Redirect = () => void;

/** Parameters by route; a route that isn't here takes any. */
interface RouteParams {
  AnimatedSuccess: { title: string; subtitle: string; buttonTitle: string; buttonCaption?: string; action: () => void };
  BookJobberSuccess: { jobber: Person; jobId?: number; discussionId?: number; totalFeeForFirebaseEvent?: number };
  JobFormBeta: { categoryId: number | string; previousJobId?: number };
  KavoroDirectAddEmploymentContractSuccess: { relationId: number; terminated: boolean };
  KavoroDirectMyRelation: { relationId: number | string };
  Loading: ({ type: 'logout' } | ({ type: 'email-login' } & Partial<LoginPayload>)) & {
    redirect?: Redirect;
    /** Device-store keys that a sign-out leaves. */
    keep?: string[];
  };
  LoginRegisterNavigator: { redirect?: Redirect; customTitle?: string; customDescription?: string } | undefined;
  MyJobDetails: { jobId: number | string; withTransitionAnimation?: boolean };
  MyJobRateJobber: { jobber: Person; offerId: number; jobId?: number; fromHome?: boolean; edit?: boolean };
  Messaging: { discussionId: number | string; canReply?: boolean };
  OnboardingSwiper: { pages: PagerPage[]; onComplete?: () => void; closable?: boolean };
  SearchCategory: { autofocus?: boolean; event?: string } | undefined;
  WebView: {
    url: string;
    headerTitle?: string;
    /** The page is a bank's: it says how the payment of a booking, or of extra hours, ended. */
    isPayment?: boolean;
    isSupHours?: boolean;
    webviewCallback?: (mustResetCard: boolean) => void;
    jobber?: Person;
    offerId?: number;
    totalFeeForFirebaseEvent?: number;
  };
}

export type ParamsOf<Name extends RouteName | TabName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : Record<string, unknown> | undefined;
