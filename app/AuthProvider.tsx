import { storeData } from '@tornelo/tornelo-ui';
import { type ReactNode, useEffect, useState } from 'react';
import { AuthContext } from '../services/AuthContext';
import { getAbTestVersion } from '../services/abTestVersion';
import { attempt } from '../services/attempt';
import { hideLaunchScreen } from '../services/platform/launchScreen';
import { firstScreenArrived, loadRest } from './startUp';

const AB_TEST = 'abTestVersion';
const LAUNCH_SCREEN_DELAY = 200;
/** The first screen is painted before anything else is fetched. */
const PAINT_DELAY = 50;

interface AuthProviderProps {
  haveUserToken: boolean;
  children: ReactNode;
}

/** Says who is signed in, and takes the launch screen down once the first screen can be shown. */
export const AuthProvider = ({ haveUserToken, children }: AuthProviderProps) => {
  const [userToken, setUserToken] = useState(haveUserToken);
  const [abTest, setAbTest] = useState<number>();

  useEffect(() => {
    const timer = setTimeout(async () => {
      await firstScreenArrived();
      setAbTest(await getAbTestVersion(AB_TEST));
    }, LAUNCH_SCREEN_DELAY);
    return () => clearTimeout(timer);
  }, []);
  const isReady = abTest !== undefined;
  // By now the first screen has been drawn.
  useEffect(() => {
    if (!isReady) return;
    void attempt(hideLaunchScreen);
    setTimeout(loadRest, PAINT_DELAY);
  }, [isReady]);

  const auth = {
    userToken,
    abTest,
    onLogin: () => setUserToken(true),
    onLogout: () => setUserToken(false),
    changeAbTestVersion: (version: number) => {
      void storeData(AB_TEST, version);
      setAbTest(version);
    },
  };
  return <AuthContext.Provider value={auth}>{children}</AuthContext.Provider>;
};
