import { Caption, Icon, List, normalizePx, spacing } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { navigate } from '../../../services/navigation';
import { logEvent } from '../../../services/reports/analytics';
import { appVersion, buildNumber } from '../../../services/settings';
import type { MenuCategory, MenuEntry } from './getMenuCategories';

interface MenuListProps {
  header: ReactNode;
  categories: MenuCategory[];
  refreshControl?: ScrollViewProps['refreshControl'];
  onLogoutPress?: () => void;
}

const ARTWORK = normalizePx(25);

/** The account tab's page: what stands on top, the menu's rows, and the version of the app. */
export const MenuList = ({ header, categories, refreshControl, onLogoutPress }: MenuListProps) => {
  const press = ({ event, logout, url, onPress, route, name }: MenuEntry) => {
    if (event) void logEvent(event);
    if (logout) onLogoutPress?.();
    else if (url) navigate('WebView', { url, headerTitle: name });
    else if (onPress) onPress();
    else if (route) navigate(route);
  };

  return (
    <ScrollView refreshControl={refreshControl}>
      {header}
      {categories.map((row) =>
        row.type === 'title' ? (
          <List.Title.Subtitle key={row.title} title={row.title} containerStyle={styles.title} />
        ) : (
          <Row key={row.name} {...row} onPress={() => press(row)} />
        ),
      )}
      <View style={styles.footer}>
        <Caption color="muted">Kavoro</Caption>
        <Caption color="muted">{`v${appVersion}.${buildNumber}`}</Caption>
      </View>
    </ScrollView>
  );
};

const Row = ({ name, subtitle, icon, iconColor = 'primary500', LeftComponent, RightComponent, onPress }: MenuEntry) => (
  <List.Large
    title={name}
    subtitle={subtitle}
    divider
    chevron={false}
    LeftComponent={
      <View style={styles.artwork}>
        {LeftComponent ?? (icon && <Icon name={icon} size="xlarge" color={iconColor} />)}
      </View>
    }
    RightComponent={RightComponent ? <View style={styles.end}>{RightComponent}</View> : null}
    onPress={onPress}
    override={{
      Title: { fontWeight: 'medium' },
      TitleContainer: styles.name,
      Divider: { artworkSize: ARTWORK + 2 * spacing.m },
    }}
  />
);

const styles = StyleSheet.create({
  title: { marginTop: spacing.sm },
  artwork: { width: ARTWORK, alignItems: 'center' },
  // Narrow, so that the VIP status and its end date fit on a small phone.
  name: { minWidth: normalizePx(80) },
  end: { flexShrink: 1, marginRight: spacing.xs },
  footer: { alignItems: 'center', paddingVertical: spacing.l },
});
