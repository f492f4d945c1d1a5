import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type TabName, tabs } from '../services/routes';
import { LazyScreen } from './LazyScreen';
import { tabScreens } from './screens';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();

const bottomTabNavigator = (audience: 'signedIn' | 'visitor') => () => (
  <Tab.Navigator tabBar={(props) => <TabBar {...props} />} screenOptions={{ headerShown: false }}>
    {(Object.keys(tabs) as TabName[]).map((name) => (
      <Tab.Screen key={name} name={name}>
        {({ route }) => <LazyScreen name={tabScreens[name]?.[audience] ?? 'ComingSoon'} route={route} />}
      </Tab.Screen>
    ))}
  </Tab.Navigator>
);

export const LoggedBottomTabNavigator = bottomTabNavigator('signedIn');
export const NotLoggedBottomTabNavigator = bottomTabNavigator('visitor');
