import { Body16, Button, colors, Icon, type IconName, Shape, spacing } from '@tornelo/tornelo-ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../services/localizer';

interface JobInfosItemProps {
  icon: IconName;
  title?: string;
  /** Adds a link that calls `onPress`. */
  canModify?: boolean;
  onPress?: () => void;
  canceled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One fact of a request beside its icon. */
export const JobInfosItem = ({ icon, title, canModify, onPress, canceled, containerStyle }: JobInfosItemProps) => (
  <View style={[styles.row, containerStyle]}>
    <Shape.Circle.Small containerStyle={{ backgroundColor: canceled ? colors.gray50 : colors.primary50 }}>
      <Icon name={icon} size="medium" color={canceled ? 'gray600' : 'primary500'} />
    </Shape.Circle.Small>
    {/* A period of several days would lose its end on one line. */}
    <Body16 fontWeight="medium" numberOfLines={2} style={styles.title}>
      {title}
    </Body16>
    {canModify && (
      <Button
        type="link"
        size="small"
        title={t('common.edit')}
        titleColor="primary500"
        fontWeight="semibold"
        onPress={onPress}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, marginHorizontal: spacing.m },
  title: { flex: 1 },
});
