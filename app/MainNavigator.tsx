import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { PageContainer, storeData } from '@tornelo/tornelo-ui';
import { type ComponentProps, Suspense, useEffect, useState } from 'react';
import { AuthContext } from '../services/AuthContext';
import { getAbTestVersion } from '../services/abTestVersion';
import { hideLaunchScreen } from '../services/platform/launchScreen';
import { onNotificationTap } from '../services/platform/push';
import { type RouteName, routes } from '../services/routes';
import { LoggedBottomTabNavigator, NotLoggedBottomTabNavigator } from './BottomTabNavigator';
import { handleNotification } from './handleNotification';
import { ComingSoon, screens } from './screens';
import type { Start } from './startUp';

const Stack = createStackNavigator();
const AB_TEST = 'abTestVersion';
const LAUNCH_SCREEN_DELAY = 200;

const looks: Record<string, StackNavigationOptions> = {
  card: { animation: 'slide_from_right' },
  fade: { animation: 'fade' },
  noSwipe: { animation: 'slide_from_right', gestureEnabled: false },
  sheet: { presentation: 'modal' },
  fullScreen: { presentation: 'modal', animation: 'slide_from_bottom' },
  over: { presentation: 'transparentModal', animation: 'slide_from_bottom', gestureEnabled: false },
};

type OptionsOf = ComponentProps<typeof Stack.Screen>['options'];

const optionsOf = (name: RouteName): OptionsOf =>
  name === 'MyJobDetails'
    ? ({ route }) =>
        looks[(route.params as { withTransitionAnimation?: boolean })?.withTransitionAnimation ? 'fade' : 'card'] ?? {}
    : looks[routes[name].look ?? 'card'];

const stackScreens = (Object.keys(routes) as RouteName[]).filter((name) => name !== 'Main');

/** Every screen of the app, in one stack above the tabs. */
export const MainNavigator = ({ haveUserToken, alreadyLaunch }: Start) => {
  const [userToken, setUserToken] = useState(haveUserToken);
  const [abTest, setAbTest] = useState<number>();

  useEffect(() => {
    const timer = setTimeout(async () => {
      setAbTest(await getAbTestVersion(AB_TEST).catch(() => 1));
      await hideLaunchScreen();
    }, LAUNCH_SCREEN_DELAY);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => onNotificationTap(handleNotification), []);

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

  return (
    <AuthContext.Provider value={auth}>
      <Stack.Navigator
        initialRouteName={alreadyLaunch || haveUserToken ? 'Main' : 'OnboardingFirstStart'}
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <Suspense fallback={<PageContainer />}>{children}</Suspense>}
      >
        <Stack.Screen name="Main" component={userToken ? LoggedBottomTabNavigator : NotLoggedBottomTabNavigator} />
        {stackScreens.map((name) => (
          <Stack.Screen key={name} name={name} component={screens[name] ?? ComingSoon} options={optionsOf(name)} />
        ))}
      </Stack.Navigator>
    </AuthContext.Provider>
  );
};
