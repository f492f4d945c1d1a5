import { StyleSheet, View, type ViewProps } from 'react-native';
import { normalize, screen } from '../../theme/screen';
import { H1 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { RoundButton } from '../buttons/RoundButton';
import type { IconName } from '../icons/Icon';
import { drawSlot, type Slot } from '../slot';

export interface LargeHeaderProps {
  title?: string;
  /** Shows a button on the right. */
  icon?: IconName;
  onPress?: () => void;
  notifications?: number;
  isVip?: boolean;
  VipBadge?: Slot;
  onLayout?: ViewProps['onLayout'];
}

/** A large title with a button beside it. */
export const LargeHeader = ({ title, icon, onPress, notifications, isVip, VipBadge, onLayout }: LargeHeaderProps) => (
  <View onLayout={onLayout} style={styles.header}>
    <View style={styles.titleGroup}>
      <H1 role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </H1>
      {isVip && <View style={styles.vip}>{drawSlot(VipBadge)}</View>}
    </View>
    {icon && (
      <RoundButton
        icon={icon}
        onPress={onPress}
        notifications={notifications}
        notificationColor="danger"
        notificationBorderColor="white"
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: screen.statusBarHeight + spacing.s,
    paddingBottom: spacing.s,
    paddingLeft: spacing.m,
    paddingRight: spacing.xs,
  },
  titleGroup: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, marginRight: spacing.xs },
  vip: { top: normalize(1) },
});
