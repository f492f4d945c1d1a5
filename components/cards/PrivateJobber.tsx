import { Avatar, colors, Icon, List, Localizer, normalizePx, radius, spacing } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../services/localizer';
import type { Jobber } from '../../store/actions/jobber';

interface PrivateJobberRowProps extends ComponentProps<typeof List.Field> {
  privateJobber: Pick<Jobber, 'first_name' | 'avatar' | 'is_top_jobber'>;
}

/** Names the one jobber who has got a private request. */
export const PrivateJobberRow = ({ privateJobber: jobber, ...row }: PrivateJobberRowProps) => (
  <List.Field
    {...row}
    title={t('offers.privateJobberRequest')}
    subtitle={Localizer.fill('%{name}', { name: jobber.first_name }, Localizer.locale)}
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
  />
);

/** `PrivateJobberRow` in a frame, as a button that opens its menu. */
export const PrivateJobber = (row: Pick<PrivateJobberRowProps, 'privateJobber' | 'onPress'>) => (
  <PrivateJobberRow
    {...row}
    RightComponent={<Icon name="menu-v" size="large" color="gray600" />}
    override={{ Subtitle: { fontWeight: 'medium' } }}
    containerStyle={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { marginHorizontal: spacing.m, borderWidth: 1, borderColor: colors.gray100, borderRadius: radius.large },
});
