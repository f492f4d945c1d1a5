import { spacing } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AlertAction } from '../../../components/notices/AlertAction';
import { JobberHasCancel, JobberIsUnavailable } from '../../../components/notices/jobberNotices';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import type { ReceivedMessage } from '../../../store/actions/discussions';
import { selectDiscussion } from '../../../store/discussions';
import type { Participant } from './conversation';

/** Nobody has answered yet: a call may be quicker. */
export const CallPrompt = ({ users, onPress }: { users: Participant[]; onPress: () => void }) => {
  const text = (part: 'Title' | 'Subtitle' | 'ButtonTitle') =>
    users.length > 1
      ? t(`messaging.alertAction.multi${part}`)
      : t(`messaging.alertAction.jobber${part}`, { jobberName: users[0]?.first_name });
  return (
    <AlertAction
      title={text('Title')}
      subtitle={text('Subtitle')}
      buttonTitle={text('ButtonTitle')}
      buttonIcon="phone-solid"
      onPress={onPress}
      containerStyle={styles.notice}
    />
  );
};

/** What the customer can do about a jobber who has cancelled, or who can't come on the day. */
export const JobberNotice = ({ discussionId, message }: { discussionId: number; message: ReceivedMessage }) => {
  const discussion = useSelector(selectDiscussion(discussionId));
  if (!discussion) return null;
  const jobId = discussion.discussable_id;
  const notice = { firstName: message.user?.first_name, containerStyle: styles.notice };

  const findAnother = () => {
    navigate('Jobs');
    navigate('MyJobDetails', { jobId });
  };
  const changeOrCancel = () => {
    const jobber = discussion.users.find(({ id }) => id === message.user?.id);
    if (!jobber?.offer_id) return;
    navigate('MyJobEditJobber', { offer: { id: jobber.offer_id, jobber: { first_name: jobber.first_name } }, jobId });
  };

  if (message.action === 'jobber_has_canceled') return <JobberHasCancel {...notice} onPress={findAnother} />;
  return (
    message.action === 'jobber_is_unavailable' && (
      <JobberIsUnavailable
        {...notice}
        onAskForNewDate={() => navigate('ChangeDateHourFlowOnboarding', { jobId, discussionId })}
        onChangeOrCancelJobber={changeOrCancel}
      />
    )
  );
};

const styles = StyleSheet.create({ notice: { marginHorizontal: 0, marginTop: spacing.m, marginBottom: 0 } });
