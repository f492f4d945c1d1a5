import { storeData } from '@tornelo/tornelo-ui';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { AuthContext } from '../services/account/AuthContext';
import { getAbTestVersion } from '../services/account/abTestVersion';
import { attempt } from '../services/attempt';
import { hideLaunchScreen } from '../services/platform/launchScreen';
import { urgentWait } from '../services/platform/urgentWait';
import { firstScreenDrawn, loadRest } from './startUp';

const AB_TEST = 'abTestVersion';
const LAUNCH_SCREEN_DELAY = 200;
/** The first screen is painted before anything else is fetched. */
const PAINT_DELAY = 50;

/** The launch screen goes once its delay is over and the first screen is drawn, whichever comes last. */
const handOver = async (due: number) => {
  await firstScreenDrawn();
  const left = due - performance.now();
  // Asked again: a navigator may have opened its screen only meanwhile.
  if (left > 0) await urgentWait(left).then(firstScreenDrawn);
  void attempt(hideLaunchScreen);
  setTimeout(loadRest, PAINT_DELAY);
};

interface AuthProviderProps {
  haveUserToken: boolean;
  children: ReactNode;
}

/** Says who is signed in, and takes the launch screen down once the first screen can be shown. */
export const AuthProvider = ({ haveUserToken, children }: AuthProviderProps) => {
  const [userToken, setUserToken] = useState(haveUserToken);
  const [abTest, setAbTest] = useState<number>();

  const launchScreenDue = useRef(0);
  useLayoutEffect(() => {
    launchScreenDue.current = performance.now() + LAUNCH_SCREEN_DELAY;
    void getAbTestVersion(AB_TEST).then(setAbTest);
  }, []);
  const hasVariant = abTest !== undefined;
  useLayoutEffect(() => {
    if (hasVariant) void handOver(launchScreenDue.current);
  }, [hasVariant]);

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
