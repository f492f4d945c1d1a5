import { loadPhoneLibrary, PageContainer } from '@tornelo/tornelo-ui';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingAnimation } from '../components/page/LoadingAnimation';
import { attempt } from '../services/attempt';
import type { RouteName, TabName } from '../services/routes';
import { ScreenBoundary } from './ScreenBoundary';

// biome-ignore lint/suspicious/noExplicitAny: each screen names its own parameters
type Screen = ComponentType<any>;

interface Code {
  Screen?: Screen;
  load: () => Promise<Screen>;
  /** The screens that open from this one: their code comes while it is looked at. */
  next: Page[];
}

type Page = Screen & { code: Code };

const arriving: Promise<Screen>[] = [];
/** Resolves when no screen waits for its code any more. */
export const screensArrived = () => Promise.allSettled(arriving);

const fetchCode = async (code: Code) => {
  code.Screen ??= await code.load();
  return code.Screen;
};

const fetchAhead = (pages: Page[]) => {
  for (const { code } of pages) fetchCode(code).catch(() => {});
};

const SHORT_WAIT = 400;

/** Most code is there before anybody notices: only a longer wait shows itself. */
const Waiting = () => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), SHORT_WAIT);
    return () => clearTimeout(timer);
  }, []);
  return <PageContainer style={styles.waiting}>{isLong && <LoadingAnimation />}</PageContainer>;
};

const Content = ({ code, screenProps }: { code: Code; screenProps: object }) => {
  const [Screen, setScreen] = useState(() => code.Screen);
  const [failure, setFailure] = useState<unknown>();
  useEffect(() => {
    const fetched = fetchCode(code);
    if (!Screen) arriving.push(fetched);
    fetched.then((arrived) => {
      setScreen(() => arrived);
      fetchAhead(code.next);
    }, setFailure);
  }, []);
  if (failure) throw failure;
  return Screen ? <Screen {...screenProps} /> : <Waiting />;
};

/**
 * A screen's code loads when the screen is first opened; what doesn't come through can be asked for again.
 * React's own `lazy` would leave the page blank for 300 ms, however soon the code is there.
 */
const screen = (load: Code['load'], next: Page[] = []): Page => {
  const code: Code = { load, next };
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

const searchAddressCity = screen(() =>
  import('../screens/address/SearchAddressCityScreen').then((file) => file.SearchAddressCityScreen),
);
const searchAddressManual = screen(
  () => import('../screens/address/SearchAddressManualScreen').then((file) => file.SearchAddressManualScreen),
  [searchAddressCity],
);
const searchAddress = screen(
  () => import('../screens/address/SearchAddressScreen').then((file) => file.SearchAddressScreen),
  [searchAddressManual],
);
const jobDetails = screen(() =>
  withPhoneNumbers(import('../screens/jobs/details/MyJobDetailsScreen')).then((file) => file.MyJobDetailsScreen),
);
const jobFormSuccess = screen(
  () => import('../screens/jobForm/JobFormSuccessScreen').then((file) => file.JobFormSuccessScreen),
  [jobDetails],
);
const postNewJobLoading = screen(
  () => import('../screens/jobForm/PostNewJobLoadingScreen').then((file) => file.PostNewJobLoadingScreen),
  [jobFormSuccess],
);
const jobForm = screen(
  () => import('../screens/jobForm/JobFormBetaScreen').then((file) => file.JobFormBetaScreen),
  [searchAddress, postNewJobLoading],
);
const searchCategory = screen(
  () => import('../screens/search/SearchCategoryScreen').then((file) => file.SearchCategoryScreen),
  [jobForm],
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
  JobFormBeta: jobForm,
  JobFormSuccess: jobFormSuccess,
  Loading: loading,
  LoginRegisterNavigator: signIn,
  MyJobDetails: jobDetails,
  OnboardingFirstStart: screen(() =>
    import('../screens/onboarding/OnboardingFirstStartScreen').then((file) => file.OnboardingFirstStartScreen),
  ),
  OnboardingSwiper: screen(() =>
    import('../screens/onboarding/OnboardingSwiperScreen').then((file) => file.OnboardingSwiperScreen),
  ),
  QrCodeScanner: screen(() => import('../screens/staff/QrCodeScannerScreen').then((file) => file.QrCodeScannerScreen)),
  PostNewJobLoading: postNewJobLoading,
  SearchAddress: searchAddress,
  SearchAddressCity: searchAddressCity,
  SearchAddressManual: searchAddressManual,
  SearchCategory: searchCategory,
};

const menu = screen(() => import('../screens/account/menu/MenuScreen').then((file) => file.MenuScreen));
const visitorMenu = screen(() =>
  import('../screens/account/menu/MenuNotLoggedScreen').then((file) => file.MenuNotLoggedScreen),
);

const home = screen(() => import('../screens/home/MainPageScreen').then((file) => file.MainPageScreen));

/** Each tab's screen for a customer and for a visitor. */
export const tabScreens: Partial<Record<TabName, { signedIn: Screen; visitor: Screen }>> = {
  Home: { signedIn: home, visitor: home },
  Menu: { signedIn: menu, visitor: visitorMenu },
};

/** Most customers open these next: their code comes while the first screen is looked at. */
export const fetchNextScreens = () =>
  fetchAhead([home, searchCategory, ComingSoon, menu, visitorMenu, signIn, loading]);

const styles = StyleSheet.create({ waiting: { alignItems: 'center', justifyContent: 'center' } });
