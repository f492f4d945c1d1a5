import { loadPhoneLibrary, PageContainer } from '@tornelo/tornelo-ui';
import { type ComponentType, useEffect, useState } from 'react';
import { attempt } from '../services/attempt';
import type { RouteName, TabName } from '../services/routes';
import { ScreenBoundary } from './ScreenBoundary';

// biome-ignore lint/suspicious/noExplicitAny: each screen names its own parameters
type Screen = ComponentType<any>;

interface Code {
  Screen?: Screen;
  load: () => Promise<Screen>;
}

const arriving: Promise<Screen>[] = [];
/** Resolves when no screen waits for its code any more. */
export const screensArrived = () => Promise.allSettled(arriving);

const fetchCode = async (code: Code) => {
  code.Screen ??= await code.load();
  return code.Screen;
};

const Content = ({ code, screenProps }: { code: Code; screenProps: object }) => {
  const [{ Screen, failure }, setState] = useState<{ Screen?: Screen; failure?: unknown }>({ Screen: code.Screen });
  useEffect(() => {
    if (Screen) return;
    const fetched = fetchCode(code);
    arriving.push(fetched);
    fetched.then(
      (Screen) => setState({ Screen }),
      (failure) => setState({ failure }),
    );
  }, []);
  if (failure) throw failure;
  return Screen ? <Screen {...screenProps} /> : <PageContainer />;
};

/**
 * A screen's code loads when the screen is first opened; what doesn't come through can be asked for again.
 * React's own `lazy` would leave the page blank for 300 ms, however soon the code is there.
 */
const screen = (load: Code['load']) => {
  const code: Code = { load };
  return Object.assign(
    (props: object) => (
      <ScreenBoundary>
        <Content code={code} screenProps={props} />
      </ScreenBoundary>
    ),
    { code },
  );
};

/** For screens that read phone numbers as soon as they show. */
const withPhoneNumbers = async <File,>(file: Promise<File>) => {
  await attempt(loadPhoneLibrary);
  return file;
};

export const ComingSoon = screen(() => import('../screens/ComingSoonScreen').then((file) => file.ComingSoonScreen));

const loading = screen(() => import('../screens/login/LoadingScreen').then((file) => file.LoadingScreen));
const signIn = screen(() =>
  import('../screens/login/LoginRegisterNavigator').then((file) => file.LoginRegisterNavigator),
);
const searchCategory = screen(() =>
  import('../screens/search/SearchCategoryScreen').then((file) => file.SearchCategoryScreen),
);

export const screens: Partial<Record<RouteName, Screen>> = {
  ChildGestionner: screen(() =>
    import('../screens/jobForm/ChildGestionnerScreen').then((file) => file.ChildGestionnerScreen),
  ),
  EditRecapDescription: screen(() =>
    import('../screens/jobForm/EditRecapDescriptionScreen').then((file) => file.EditRecapDescriptionScreen),
  ),
  EditRecapPhoneNumber: screen(() =>
    withPhoneNumbers(import('../screens/jobForm/EditRecapPhoneNumberScreen')).then(
      (file) => file.EditRecapPhoneNumberScreen,
    ),
  ),
  EditRecapTitle: screen(() =>
    import('../screens/jobForm/EditRecapTitleScreen').then((file) => file.EditRecapTitleScreen),
  ),
  JobFormBeta: screen(() => import('../screens/jobForm/JobFormBetaScreen').then((file) => file.JobFormBetaScreen)),
  Loading: loading,
  LoginRegisterNavigator: signIn,
  OnboardingFirstStart: screen(() =>
    import('../screens/onboarding/OnboardingFirstStartScreen').then((file) => file.OnboardingFirstStartScreen),
  ),
  OnboardingSwiper: screen(() =>
    import('../screens/onboarding/OnboardingSwiperScreen').then((file) => file.OnboardingSwiperScreen),
  ),
  QrCodeScanner: screen(() => import('../screens/staff/QrCodeScannerScreen').then((file) => file.QrCodeScannerScreen)),
  SearchAddress: screen(() =>
    import('../screens/address/SearchAddressScreen').then((file) => file.SearchAddressScreen),
  ),
  SearchAddressCity: screen(() =>
    import('../screens/address/SearchAddressCityScreen').then((file) => file.SearchAddressCityScreen),
  ),
  SearchAddressManual: screen(() =>
    import('../screens/address/SearchAddressManualScreen').then((file) => file.SearchAddressManualScreen),
  ),
  SearchCategory: searchCategory,
  PostNewJobLoading: screen(() =>
    import('../screens/jobForm/PostNewJobLoadingScreen').then((file) => file.PostNewJobLoadingScreen),
  ),
  JobFormSuccess: screen(() =>
    import('../screens/jobForm/JobFormSuccessScreen').then((file) => file.JobFormSuccessScreen),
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

/** Most customers open these next: their code comes while the first screen is looked at. */
export const fetchNextScreens = () => {
  for (const { code } of [searchCategory, ComingSoon, menu, visitorMenu, signIn, loading])
    fetchCode(code).catch(() => {});
};
