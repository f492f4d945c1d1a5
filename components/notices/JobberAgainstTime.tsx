import { Body16, Caption, colors, radius, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';

/** Apologises for a jobber's mishap. */
export const JobberAgainstTime = () => (
  <View style={styles.box}>
    <Body16 color="warning" fontWeight="medium">
      {t('jobberAgainstTime.title')}
    </Body16>
    <Caption color="muted">{t('jobberAgainstTime.subtitle')}</Caption>
  </View>
);

const styles = StyleSheet.create({
  box: {
    top: -spacing.s,
    gap: spacing.xs,
    padding: spacing.m,
    borderRadius: radius.medium,
    backgroundColor: colors.warning50,
  },
});
