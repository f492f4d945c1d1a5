import { type ComponentType, lazy, useState } from 'react';
import type { RouteName, TabName } from '../services/routes';
import { ScreenBoundary } from './ScreenBoundary';

// biome-ignore lint/suspicious/noExplicitAny: each screen names its own parameters
type Screen = ComponentType<any>;

/** A screen's code loads when the screen is first opened; what doesn't come through can be asked for again. */
const screen = (load: () => Promise<Screen>): Screen => {
  const fetchCode = () => lazy(async () => ({ default: await load() }));
  const first = fetchCode();
  return (props) => {
    const [{ Loaded }, setCode] = useState<{ Loaded: Screen }>({ Loaded: first });
    return (
      <ScreenBoundary onRetry={() => setCode({ Loaded: fetchCode() })}>
        <Loaded {...props} />
      </ScreenBoundary>
    );
  };
};

export const ComingSoon = screen(() => import('../screens/ComingSoonScreen').then((file) => file.ComingSoonScreen));

export const screens: Partial<Record<RouteName, Screen>> = {
  Loading: screen(() => import('../screens/login/LoadingScreen').then((file) => file.LoadingScreen)),
  LoginRegisterNavigator: screen(() =>
    import('../screens/login/LoginRegisterNavigator').then((file) => file.LoginRegisterNavigator),
  ),
  OnboardingFirstStart: screen(() =>
    import('../screens/onboarding/OnboardingFirstStartScreen').then((file) => file.OnboardingFirstStartScreen),
  ),
  OnboardingSwiper: screen(() =>
    import('../screens/onboarding/OnboardingSwiperScreen').then((file) => file.OnboardingSwiperScreen),
  ),
};

const menu = screen(() => import('../screens/menu/MenuScreen').then((file) => file.MenuScreen));
const visitorMenu = screen(() =>
  import('../screens/menu/MenuNotLoggedScreen').then((file) => file.MenuNotLoggedScreen),
);

/** The tabs that differ for a visitor name both screens. */
export const tabScreens: Partial<Record<TabName, { signedIn: Screen; visitor: Screen }>> = {
  Menu: { signedIn: menu, visitor: visitorMenu },
};
