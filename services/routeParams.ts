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

/** A point on the map, in degrees. */
export interface Location {
  latitude: number;
  longitude: number;
}

/** What the address search finds: a place of the autocomplete, or a street typed by hand in a known city. */
export interface ValidatedAddress {
  address_name: string;
  place_id?: string;
  city_id?: number;
  location?: Location | null;
}

export interface City {
  id: number;
  /** Postcode and name. */
  city: string;
  location?: Location | null;
}

/** A child to look after. */
export interface ChildEntry {
  option: 'girl' | 'boy';
  /** The birth date. */
  option2: string;
}

interface AddressSearch {
  validateAddressCallback: (address: ValidatedAddress) => void;
  /** The country that a visitor has chosen. */
  locale?: string;
}

type Redirect = () => void;

/** Parameters by route; a route that isn't here takes any. */
interface RouteParams {
  AnimatedSuccess: { title: string; subtitle: string; buttonTitle: string; buttonCaption?: string; action: () => void };
  BookJobberSuccess: { jobber: Person; jobId?: number; discussionId?: number; totalFeeForFirebaseEvent?: number };
  /** Without a child it adds one; given none back, the child was removed. */
  ChildGestionner: { child?: ChildEntry; callback: (child: ChildEntry | null) => void };
  EditRecapDescription: { description?: string; updateValue: (description: string) => void };
  EditRecapPhoneNumber: { phoneNumber?: string; updateValue: (phoneNumber: string) => void };
  EditRecapTitle: { title?: string; updateValue: (title: string) => void };
  JobFormBeta: {
    categoryId: number | string;
    /** The earlier request that this one repeats. */
    previousJobId?: number;
    /** Answers to start from, by their fields. */
    savedData?: object;
    /** The category whose customers are offered this one. */
    categoryOriginId?: number;
    /** What the customer was looking for. */
    search?: string;
  };
  JobFormSuccess:
    | {
        jobId?: number;
        jobName?: string;
        /** How soon the first offers usually come; none for a request that one jobber alone has got. */
        averageTime?: string;
        /** That jobber's. */
        firstName?: string;
        sex?: number | null;
        /** Some who may answer. */
        jobbers?: { avatar: string | null; rate: number }[];
        location?: Location | null;
      }
    | undefined;
  KavoroDirectAddEmploymentContractSuccess: { relationId: number; terminated: boolean };
  KavoroDirectMyRelation: { relationId: number | string };
  Loading: ({ type: 'logout' } | ({ type: 'email-login' } & Partial<LoginPayload>)) & {
    redirect?: Redirect;
    /** Device-store keys that a sign-out leaves. */
    keep?: string[];
  };
  LoginRegisterNavigator: { redirect?: Redirect; customTitle?: string; customDescription?: string } | undefined;
  MyJobDetails: {
    jobId: number | string;
    jobName?: string;
    askForNotification?: boolean;
    /** Whose picture shows before the request itself is there. */
    categoryId?: number;
    subCategoryId?: number;
    /** Where the card stood that was pressed. */
    py?: number;
    withTransitionAnimation?: boolean;
  };
  MyJobRateJobber: { jobber: Person; offerId: number; jobId?: number; fromHome?: boolean; edit?: boolean };
  Messaging: { discussionId: number | string; canReply?: boolean };
  OnboardingSwiper: { pages: PagerPage[]; onComplete?: () => void; closable?: boolean };
  PostNewJobLoading: {
    /** The request as it is sent. */
    data: object;
    /** Those who have worked for the customer before. */
    jobbers?: (Person & { id: number })[];
  };
  SearchAddress: AddressSearch;
  SearchAddressCity: { validateCityCallback: (city: City) => void; locale?: string };
  SearchAddressManual: AddressSearch;
  SearchCategory: { categoryId?: number | string; autofocus?: boolean; event?: string } | undefined;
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
