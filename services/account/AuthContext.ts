import { createContext, useContext } from 'react';

export interface Auth {
  /** Set while signed in; never the login token itself. */
  userToken: boolean;
  /** The A/B variant; none until it has been read, moments after the start. */
  abTest: number | undefined;
  onLogin: () => void;
  onLogout: () => void;
  changeAbTestVersion: (version: number) => void;
}

const nothing = () => {};

export const AuthContext = createContext<Auth>({
  userToken: false,
  abTest: undefined,
  onLogin: nothing,
  onLogout: nothing,
  changeAbTestVersion: nothing,
});

export const useAuth = () => useContext(AuthContext);
