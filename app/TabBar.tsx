import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { colors, innerOutline, normalizePx, RoundButton, screen } from '@tornelo/tornelo-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { TabBarIcon } from '../components/shell/TabBarIcon';
import { EVENTS, logEvent } from '../services/analytics';
import { t } from '../services/localizer';
import { navigate } from '../services/navigation';

const tabs = {
  Home: { icon: 'home', label: 'navigation.home' },
  Jobs: { icon: 'bookmark', label: 'navigation.ask' },
  Messages: { icon: 'chat', label: 'navigation.messages' },
  Menu: { icon: 'user', label: 'navigation.account' },
} as const;

const openNewJob = () => {
  void logEvent(EVENTS.press_nav_plus_button);
  navigate('SearchCategory', { autofocus: false, event: 'from_nav_plus' });
};

/** The middle slot is no tab: it starts a new job request. */
export const TabBar = ({ state, navigation }: BottomTabBarProps) => (
  <View role="tablist" style={styles.bar}>
    {state.routes.map(({ key, name, params }, index) => {
      const tab = tabs[name as keyof typeof tabs];
      if (!tab) {
        return (
          <View key={key} style={styles.slot}>
            <RoundButton
              icon="plus"
              iconColor="white"
              backgroundColor="primary500"
              accessibilityLabel={t('common.needService')}
              onPress={openNewJob}
            />
          </View>
        );
      }
      const focused = state.index === index;
      const press = () => {
        const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
        if (!focused && !event.defaultPrevented) navigation.navigate(name, params);
      };
      return (
        <Pressable key={key} role="tab" aria-selected={focused} onPress={press} style={[styles.slot, innerOutline]}>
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
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderTopColor: colors.borderLightGrey,
    paddingBottom: screen.hasNotch ? 20 : screen.navigationBarHeight,
  },
  slot: { flex: 1, minHeight: normalizePx(60), alignItems: 'center', justifyContent: 'center' },
});
