import type { StackScreenProps } from '@react-navigation/stack';
import type { Person } from '../../services/records';

interface Social {
  appleToken?: string;
  first_name?: string | null;
  last_name?: string | null;
}

type Redirect = { redirect?: () => void };

export type SignInRoutes = {
  LoginRegisterHome: { customTitle?: string; customDescription?: string } | undefined;
  LoginRegisterCreateAccount: Social & Redirect & { email?: string; facebookToken?: string };
  LoginRegisterExistingAccount: Redirect & { email: string; user?: Person; appleToken?: string };
  LoginRegisterLostPassword: { email: string };
  LoginRegisterAppleRegister: Social & { appleToken: string; email: string; password: string };
};

export type SignInScreenProps<Name extends keyof SignInRoutes> = StackScreenProps<SignInRoutes, Name>;
