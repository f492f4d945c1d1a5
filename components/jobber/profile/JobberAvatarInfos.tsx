import { Avatar, Body16, colors, H3, normalizePx, Pressable, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import type { Jobber } from '../../../store/actions/jobber';
import { TopJobberTag } from '../ExplainedTag';
import { JobberName } from '../JobberName';
import { JobberRating } from '../JobberRating';
import type { JobberPublicProfile } from './useJobberProfile';

const AVATAR = normalizePx(96);

interface JobberAvatarInfosProps {
  jobber: Omit<Jobber, 'id'>;
  /** Supplies the fields that the opening screen didn't pass. */
  known?: JobberPublicProfile['jobber'];
  inSheet?: boolean;
}

/** A jobber's face, name and standing. */
export const JobberAvatarInfos = ({ jobber, known = {}, inSheet }: JobberAvatarInfosProps) => {
  const { avatar, first_name: name } = jobber;
  const rate = jobber.rate || known.rate;
  const count = jobber.rates_count || known.rates_count || 0;
  const year = jobber.member_since || known.member_since;
  const jobsDone = jobber.jobs_done ?? known.jobs_done;
  const showsJobs = inSheet
    ? jobber.jobs_done !== null || known.jobs_done !== null
    : !!(jobber.jobs_done || known.jobs_done);

  return (
    <View style={styles.block}>
      <Pressable
        accessibilityLabel={avatar ? t('viewer.photoOf', { name }) : undefined}
        onPress={avatar ? () => navigate('ImageViewer', { uri: avatar }) : undefined}
        containerStyle={styles.ring}
      >
        <Avatar uri={avatar} size={AVATAR} name={name} secureBadge topJobber={jobber.is_top_jobber} />
      </Pressable>
      <JobberName role="heading" aria-level={1} Size={H3} firstName={name} isPro={jobber.is_pro} />
      {rate ? (
        <>
          <JobberRating textSize="body" rate={rate} nbRates={count} />
          {year ? <Body16 color="muted">{t('common.memberSince', { year })}</Body16> : null}
          {!inSheet && (jobber.is_top_jobber || known.is_top_jobber) && <TopJobberTag />}
          {showsJobs && <Body16 color="muted">{t('jobberProfileModal.realizedJobs', { count: jobsDone ?? 0 })}</Body16>}
        </>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  // A top jobber's heart reaches above the avatar.
  block: { alignItems: 'center', gap: spacing.xs, padding: spacing.m, paddingTop: spacing.s },
  ring: { marginBottom: spacing.xs, borderWidth: 2, borderColor: colors.white, borderRadius: AVATAR },
});
