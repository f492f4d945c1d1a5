import { useIsFocused } from '@react-navigation/native';
import { CardStyleInterpolators, createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { storeData } from '@tornelo/tornelo-ui';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { AuthContext } from '../services/AuthContext';
import { getAbTestVersion } from '../services/abTestVersion';
import { hideLaunchScreen } from '../services/platform/launchScreen';
import { onNotificationTap } from '../services/platform/push';
import { type RouteName, routes } from '../services/routes';
import { LoggedBottomTabNavigator, NotLoggedBottomTabNavigator } from './BottomTabNavigator';
import { handleNotification } from './handleNotification';
import { ComingSoon, fetchNextScreens, screens, screensArrived } from './screens';
import type { Start } from './startUp';

const Stack = createStackNavigator();
const AB_TEST = 'abTestVersion';
const LAUNCH_SCREEN_DELAY = 200;

const looks: Record<string, StackNavigationOptions> = {
  card: { animation: 'slide_from_right' },
  // The page above is white: darkening what it covers would flicker.
  fade: { animation: 'fade', cardOverlayEnabled: false },
  noSwipe: { animation: 'slide_from_right', gestureEnabled: false },
  sheet: { presentation: 'modal' },
  fullScreen: { presentation: 'modal', animation: 'slide_from_bottom' },
  over: {
    presentation: 'transparentModal',
    animation: 'slide_from_bottom',
    // Android's own would show both pages through each other.
    cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
    gestureEnabled: false,
  },
};

type OptionsOf = ComponentProps<typeof Stack.Screen>['options'];

const optionsOf = (name: RouteName): OptionsOf =>
  name === 'MyJobDetails'
    ? ({ route }) =>
        looks[(route.params as { withTransitionAnimation?: boolean })?.withTransitionAnimation ? 'fade' : 'card'] ?? {}
    : looks[routes[name].look ?? 'card'];

const stackScreens = (Object.keys(routes) as RouteName[]).filter((name) => name !== 'Main');

/** What lies under another screen is out of the keyboard's reach. */
const ScreenLayout = ({ children }: { children: ReactNode }) => (
  <View {...{ inert: !useIsFocused() }} style={{ flex: 1 }}>
    {children}
  </View>
);

/** Every screen of the app, in one stack above the tabs. */
export const MainNavigator = ({ haveUserToken, alreadyLaunch }: Start) => {
  const [userToken, setUserToken] = useState(haveUserToken);
  const [abTest, setAbTest] = useState<number>();

  useEffect(() => {
    const timer = setTimeout(async () => {
      await screensArrived();
      setAbTest(await getAbTestVersion(AB_TEST));
    }, LAUNCH_SCREEN_DELAY);
    return () => clearTimeout(timer);
  }, []);
  const isReady = abTest !== undefined;
  // By now the first screen has been drawn.
  useEffect(() => {
    if (!isReady) return;
    void hideLaunchScreen();
    fetchNextScreens();
  }, [isReady]);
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
        // In a browser a card would otherwise grow with its content, and nothing could scroll.
        screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}
        screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
      >
        <Stack.Screen name="Main" component={userToken ? LoggedBottomTabNavigator : NotLoggedBottomTabNavigator} />
        {stackScreens.map((name) => (
          <Stack.Screen key={name} name={name} component={screens[name] ?? ComingSoon} options={optionsOf(name)} />
        ))}
      </Stack.Navigator>
    </AuthContext.Provider>
  );
};
