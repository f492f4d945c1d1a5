import { Body16, BottomModal, type BottomModalHandle, Icon, List, NoResults, spacing } from '@tornelo/tornelo-ui';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContactItem } from '../../../components/referral/ContactItem';
import { Localizer, t } from '../../../services/localizer';
import { formatToBirthDate } from '../../../services/time/dates';
import type { Referee } from '../../../store/actions/referrals';

/** The friends who have joined. Each opens the history of what they have brought. */
export const Referees = ({ referees }: { referees: Referee[] }) => {
  const history = useRef<BottomModalHandle>(null);
  if (!referees.length) {
    return <NoResults title={t('noResults.noReferralTitle')} body={t('noResults.noReferralSubtitle')} />;
  }
  return (
    <>
      {referees.map(({ first_name, last_name, earned_amount, referral_rewards }, index) => (
        <ContactItem
          // biome-ignore lint/suspicious/noArrayIndexKey: friends have no id, and two may share a name
          key={index}
          firstName={first_name}
          lastName={last_name}
          RightComponent={
            <View style={styles.earned}>
              <Body16 color="gray600">{Localizer.toSmartCurrency(earned_amount)}</Body16>
              <Icon name="angle-right" size="medium" color="gray600" />
            </View>
          }
          onPress={() => history.current?.open(<Rewards rewards={referral_rewards} />)}
        />
      ))}
      <BottomModal ref={history} title={t('common.history')} scrollable />
    </>
  );
};

const Rewards = ({ rewards }: { rewards: Referee['referral_rewards'] }) =>
  rewards.length ? (
    rewards.map(({ date, earned_amount }, index) => (
      <List.Compact
        // biome-ignore lint/suspicious/noArrayIndexKey: rewards have no id, and two may share a day
        key={index}
        title={formatToBirthDate(date) ?? ''}
        RightComponent={<Body16 color="success500">+{Localizer.toSmartCurrency(earned_amount)}</Body16>}
        chevron={false}
        divider
      />
    ))
  ) : (
    <NoResults title={t('noResults.noReferralWinTitle')} body={t('noResults.noReferralWinSubtitle')} />
  );

const styles = StyleSheet.create({ earned: { flexDirection: 'row', alignItems: 'center', gap: spacing.s } });
