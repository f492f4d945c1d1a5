import { Avatar, colors, Icon, List, normalizePx, radius, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';
import { t } from '../../services/localizer';
import type { Jobber } from '../../store/actions/jobber';

interface PrivateJobberProps {
  privateJobber: Pick<Jobber, 'first_name' | 'avatar' | 'is_top_jobber'>;
  onPress: () => void;
}

/** Names the one jobber who has got a private request. */
export const PrivateJobber = ({ privateJobber: jobber, onPress }: PrivateJobberProps) => (
  <List.Field
    title={t('offers.privateJobberRequest')}
    subtitle={jobber.first_name}
    chevron={false}
    LeftComponent={
      <Avatar
        uri={jobber.avatar}
        name={jobber.first_name}
        size={normalizePx(40)}
        secureBadge
        topJobber={jobber.is_top_jobber}
      />
    }
    RightComponent={<Icon name="menu-v" size="large" color="gray600" />}
    onPress={onPress}
    override={{ Subtitle: { fontWeight: 'medium' } }}
    containerStyle={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { marginHorizontal: spacing.m, borderWidth: 1, borderColor: colors.gray100, borderRadius: radius.large },
});
