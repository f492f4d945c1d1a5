import type { Person } from '../records';

export interface PageParams {
  AnimatedSuccess: { title: string; subtitle: string; buttonTitle: string; buttonCaption?: string; action: () => void };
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
