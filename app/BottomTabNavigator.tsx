import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type TabName, tabs } from '../services/routes';
import { ComingSoon, tabScreens } from './screens';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();

const bottomTabNavigator = (audience: 'signedIn' | 'visitor') => () => (
  <Tab.Navigator tabBar={(props) => <TabBar {...props} />} screenOptions={{ headerShown: false }}>
    {(Object.keys(tabs) as TabName[]).map((name) => (
      <Tab.Screen key={name} name={name} component={tabScreens[name]?.[audience] ?? ComingSoon} />
    ))}
  </Tab.Navigator>
);

export const LoggedBottomTabNavigator = bottomTabNavigator('signedIn');
export const NotLoggedBottomTabNavigator = bottomTabNavigator('visitor');
