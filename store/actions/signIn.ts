import type { LoginPayload, Person } from '../../services/records';
import type { Request } from './request';

export interface EmailCheckAnswer {
  redirection: 'signup' | 'login';
  user?: Person;
}

/** "login" brings the payload, "create_user" leads to the registration, anything else to the password. */
export type SocialSignInAnswer = Partial<LoginPayload> & {
  action: 'login' | 'create_user' | 'other';
  email?: string | null;
  first_name?: string | null;
  last_name?: string | null;
  user?: Person;
  access_token?: string;
  appleToken?: string;
};

export interface SignInRequests {
  VERIFY_EMAIL: Request<{ email: string; callback: (answer: EmailCheckAnswer) => void }, EmailCheckAnswer>;
  LOGIN_EMAIL: Request<
    { email: string; password: string; appleToken?: string; callback: (answer: LoginPayload) => void },
    LoginPayload
  >;
  LOGIN_FACEBOOK: Request<{ callback: (answer: SocialSignInAnswer) => void }, SocialSignInAnswer>;
  LOGIN_APPLE: Request<
    {
      token: string;
      email: string | null;
      firstName: string | null;
      lastName: string | null;
      callback: (answer: SocialSignInAnswer) => void;
    },
    SocialSignInAnswer
  >;
  LOGOUT: Request<{ callback: () => void }>;
}
