import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, useEffect } from 'react';
import { ScreenLayout } from '../components/page/ScreenLayout';
import { stackOptions } from '../components/page/stackOptions';
import { useRenewedWallet } from '../components/wallet/useRenewedWallet';
import { useAuth } from '../services/account/AuthContext';
import { onNotificationTap } from '../services/platform/push';
import { isOpenOnce, type RouteName, recordOf, routes } from '../services/routes';
import { AuthProvider } from './AuthProvider';
import { LoggedBottomTabNavigator, NotLoggedBottomTabNavigator } from './BottomTabNavigator';
import { handleNotification } from './handleNotification';
import { keepClosed } from './keepClosed';
import { LazyScreen } from './LazyScreen';
import { lookOf } from './looks';
import type { StackRoute } from './screens';
import type { Start } from './startUp';

const Stack = createStackNavigator();

const stackScreens = (Object.keys(routes) as RouteName[]).filter((name) => name !== 'Main');

/** Drawn once the variant is read, just after the stack: their time then falls within the launch screen's delay. */
const Tabs = () => {
  const { userToken, abTest } = useAuth();
  useRenewedWallet();
  if (abTest === undefined) return null;
  return userToken ? <LoggedBottomTabNavigator /> : <NotLoggedBottomTabNavigator />;
};

/** `navigate` reuses an open screen: it is remounted for another record, so that no old state remains. */
const StackScreen = ({ route }: { route: RouteProp<ParamListBase> }) => {
  const name = route.name as StackRoute;
  return <LazyScreen key={recordOf(name, route.params)} name={name} route={route} />;
};

/** Every screen of the app, in one stack above the tabs. */
export const MainStack = ({ first = 'Main', Main = Tabs }: { first?: RouteName; Main?: ComponentType }) => (
  <Stack.Navigator
    initialRouteName={first}
    UNSTABLE_router={keepClosed}
    screenOptions={stackOptions}
    screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
  >
    <Stack.Screen name="Main" component={Main} />
    {stackScreens.map((name) => (
      <Stack.Screen
        key={name}
        name={name}
        getId={isOpenOnce(name) ? ({ params }) => recordOf(name, params) : undefined}
        component={StackScreen}
        options={lookOf}
      />
    ))}
  </Stack.Navigator>
);

export const MainNavigator = ({ haveUserToken, alreadyLaunch }: Start) => {
  useEffect(() => onNotificationTap(handleNotification), []);
  return (
    <AuthProvider haveUserToken={haveUserToken}>
      <MainStack first={haveUserToken || alreadyLaunch ? 'Main' : 'OnboardingFirstStart'} />
    </AuthProvider>
  );
};
