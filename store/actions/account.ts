import type { LoginPayload } from '../../services/records';
import type { Request } from './request';

export interface Counters {
  messages_count: number;
  notifications_count: number;
  total_unread_ticket_messages: number;
}

export interface AccountRequests {
  SEND_PUSH_NOTIFICATION_TOKEN: Request<{ token: string }>;
  LOST_PASSWORD: Request<{ email: string; callback: () => void }>;
  REGISTER: Request<
    {
      email?: string;
      password: string;
      firstName?: string | null;
      lastName?: string | null;
      country: string;
      optin: boolean;
      facebookToken?: string;
      appleToken?: string;
      callback: (answer: LoginPayload) => void;
    },
    LoginPayload
  >;
  DELETE_ACCOUNT: Request<{ password?: string; reason: string; comment?: string }>;
  POST_RATED_APP: Request;
  GET_BOTTOM_NAVIGATION_COUNTERS: Request<object, Counters>;
  HAS_SHARED_SOCIAL_NETWORK: Request;
  CHANGE_DEDUCTIONS: Request<{ deduction: string | null }, unknown, { tax_deduction: string | null }>;
  SET_VELT_MODE: Request;
  REMOVE_VELT_MODE: Request;
}
