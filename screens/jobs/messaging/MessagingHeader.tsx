import { colors, Header, openURL, RoundButton, showActionSheet } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';
import { t } from '../../../services/localizer';
import { goBack, navigate } from '../../../services/navigation';
import { EVENTS, logEvent } from '../../../services/reports/analytics';
import type { Discussion } from '../../../store/actions/discussions';
import { formatParticipants, isAboutJob } from './conversation';

interface MessagingHeaderProps {
  discussion: Discussion | undefined;
  canReply: boolean;
  showParticipants: () => void;
}

const openSubject = (discussion: Discussion) => {
  const { discussable_id: id, discussable_title: jobName } = discussion;
  if (isAboutJob(discussion)) navigate('MyJobDetails', { jobId: id, jobName });
  else navigate('KavoroDirectMyRelation', { relationId: id });
};

export const MessagingHeader = ({ discussion, canReply, showParticipants }: MessagingHeaderProps) => {
  const users = discussion?.users ?? [];
  const [only] = users.length === 1 ? users : [];

  const call = () => (only?.phone ? openURL(`tel:${only.phone}`) : showParticipants());
  const showMenu = async () => {
    if (!discussion) return;
    const subject = t(isAboutJob(discussion) ? 'actions.seeJobs' : 'kavoroDirect.messaging.seeRelation');
    const options = [t('common.participants'), subject, t('common.cancel')];
    const chosen = await showActionSheet({ options, cancelIndex: 2, destructiveIndex: 2 });
    if (chosen === 0) showParticipants();
    if (chosen === 1) openSubject(discussion);
  };

  return (
    <Header
      isChat
      goBack={goBack}
      title={discussion?.discussable_title}
      subTitle={discussion && formatParticipants(users)}
      avatar={users.length > 1 ? users.map(({ avatar }) => avatar) : only?.avatar}
      onTitlePress={
        discussion &&
        (() => {
          void logEvent(EVENTS.showParticipantsFromMessagesHeader);
          showParticipants();
        })
      }
      CustomRightButton={canReply ? <RoundButton size="header" icon="phone" onPress={call} /> : undefined}
      icon="menu-v"
      onPress={showMenu}
      style={styles.header}
    />
  );
};

const styles = StyleSheet.create({ header: { borderBottomWidth: 1, borderBottomColor: colors.gray100 } });
