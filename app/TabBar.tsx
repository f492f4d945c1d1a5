import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { colors, innerOutline, normalizePx, Pressable, RoundButton, screen } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { TabBarIcon } from '../components/shell/TabBarIcon';
import { t } from '../services/localizer';
import { navigate } from '../services/navigation';
import { EVENTS, logEvent } from '../services/reports/analytics';

const tabs = {
  Home: { icon: 'home', label: 'navigation.home' },
  Jobs: { icon: 'bookmark', label: 'navigation.ask' },
  Messages: { icon: 'chat', label: 'navigation.messages' },
  Menu: { icon: 'user', label: 'navigation.account' },
} as const;

const startNewJob = () => {
  void logEvent(EVENTS.press_nav_plus_button);
  navigate('SearchCategory', { autofocus: false, event: 'from_nav_plus' });
};

/** The middle button starts a job request. It is not a tab, so it is drawn over the tab list, not inside it. */
export const TabBar = ({ state, navigation }: BottomTabBarProps) => (
  <View style={styles.bar}>
    <View role="tablist" style={styles.tabs}>
      {state.routes.map(({ key, name, params }, index) => {
        const tab = tabs[name as keyof typeof tabs];
        if (!tab) return <View key={key} style={styles.slot} />;
        const focused = state.index === index;
        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          if (!focused && !event.defaultPrevented) navigation.navigate(name, params);
        };
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={focused}
            onPress={press}
            containerStyle={[styles.slot, innerOutline]}
          >
            <TabBarIcon
              name={focused ? `${tab.icon}-solid` : tab.icon}
              route={name}
              focused={focused}
              label={t(tab.label)}
            />
          </Pressable>
        );
      })}
    </View>
    <View style={styles.middle}>
      <RoundButton
        icon="plus"
        iconColor="white"
        backgroundColor="primary500"
        accessibilityLabel={t('common.needService')}
        onPress={startNewJob}
      />
    </View>
  </View>
);

const HEIGHT = normalizePx(60);

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderTopColor: colors.borderLightGrey,
    paddingBottom: screen.hasNotch ? 20 : screen.navigationBarHeight,
  },
  tabs: { flexDirection: 'row' },
  middle: { position: 'absolute', top: 0, height: HEIGHT, alignSelf: 'center', justifyContent: 'center' },
  slot: { flex: 1, minHeight: HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
