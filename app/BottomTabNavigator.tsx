import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type TabName, tabs } from '../services/routes';
import { LazyScreen } from './LazyScreen';
import { tabScreens } from './screens';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();

/** Browsers keep the other tabs' pages under the one that shows: the keyboard must not reach them. */
const TabLayout = ({ children }: { children: ReactNode }) => {
  const isShown = useIsFocused();
  return (
    <View {...{ inert: !isShown }} style={{ flex: 1 }}>
      {children}
    </View>
  );
};

const bottomTabNavigator = (audience: 'signedIn' | 'visitor') => () => (
  <Tab.Navigator
    tabBar={(props) => <TabBar {...props} />}
    screenLayout={({ children }) => <TabLayout>{children}</TabLayout>}
    screenOptions={{ headerShown: false }}
  >
    {(Object.keys(tabs) as TabName[]).map((name) => (
      <Tab.Screen key={name} name={name}>
        {({ route }) => name !== 'NewJobs' && <LazyScreen name={tabScreens[name][audience]} route={route} />}
      </Tab.Screen>
    ))}
  </Tab.Navigator>
);

export const LoggedBottomTabNavigator = bottomTabNavigator('signedIn');
export const NotLoggedBottomTabNavigator = bottomTabNavigator('visitor');
