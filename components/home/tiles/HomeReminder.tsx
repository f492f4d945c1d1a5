import { Avatar, Body16, Caption, colors, Icon, normalizePx, Pressable, radius, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../services/localizer';
import { dateWithoutYear } from '../../../services/time/dates';

interface HomeReminderProps {
  jobTitle: string;
  avatar?: string | null;
  jobberName: string;
  date: string;
  /** Anything but "payment" is about a rating. */
  type: string;
  width: number;
  onPress: () => void;
}

/** A jobber is still to be paid or rated. */
export const HomeReminder = ({ jobTitle, avatar, jobberName, date, type, width, onPress }: HomeReminderProps) => (
  <Pressable onPress={onPress} containerStyle={[styles.tile, { width }]}>
    <Avatar uri={avatar} size={normalizePx(64)} />
    <View style={styles.texts}>
      <Body16 fontWeight="medium" numberOfLines={2}>
        {t(type === 'payment' ? 'homeReminder.payment' : 'homeReminder.rate', { jobberName })}
      </Body16>
      <Caption color="muted">{t('homeReminder.jobInfos', { jobTitle, date: dateWithoutYear(date) })}</Caption>
    </View>
    <Icon name="angle-right" size="medium" color="muted" />
  </Pressable>
);

const styles = StyleSheet.create({
  tile: {
    minHeight: normalizePx(110),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: radius.ml,
    backgroundColor: colors.gray50,
  },
  texts: { flex: 1, gap: normalizePx(2) },
});
