import { Caption, EditDateAndHourInformation, spacing } from '@tornelo/tornelo-ui';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { ChatBubble } from '../../../components/chat/ChatBubble';
import { dateToString } from '../../../services/time/dates';
import { shownHour } from '../../../services/time/hours';
import { useHour } from '../../../services/time/useHour';
import type { DateTimeChangeRequest, DiscussionMessage, ReceivedMessage } from '../../../store/actions/discussions';
import { selectDiscussion } from '../../../store/discussions';
import { selectLoading } from '../../../store/loading';
import { isOnItsWay, isOutgoing } from '../../../store/messages';
import type { State } from '../../../store/slices';
import { useDispatch } from '../../../store/useDispatch';
import { formatMoment, type placeOf } from './conversation';
import { JobberNotice } from './notices';

interface MessageRowProps extends ReturnType<typeof placeOf> {
  discussionId: number;
  message: DiscussionMessage;
  seenBy?: string;
  /** Shown above a bubble. */
  prompt?: ReactNode;
}

/** One message: an information line, a date-change card or a bubble. The list asks for every row at each poll. */
export const MessageRow = memo(({ discussionId, message, prompt, ...place }: MessageRowProps) => {
  'use no memo';
  useHour();
  const store = useStore<State>();
  const dispatch = useDispatch();
  const bubble = { ...place, body: message.body, user: message.user, date: formatMoment(message) };

  if (isOutgoing(message)) {
    const retry = () => {
      const state = store.getState();
      const messages = selectDiscussion(discussionId)(state)?.messages ?? [];
      if (isOnItsWay(messages, message, selectLoading('createMessage')(state))) return;
      dispatch({ type: 'CREATE_MESSAGE', jobId: discussionId, message });
    };
    return (
      <View>
        {prompt}
        {/* No read receipts: those of the previous message don't apply to one that isn't sent yet. */}
        <ChatBubble {...bubble} seenBy={null} isLoading={message.loading} haveError={message.error} onRetry={retry} />
      </View>
    );
  }
  if (message.kind === 'information') {
    return (
      <Caption color="muted" textAlign="center" style={styles.apart}>
        {message.body}
      </Caption>
    );
  }
  if (message.kind === 'date_time_change' && message.date_time_change) {
    return <DateChangeCard message={message} change={message.date_time_change} />;
  }
  return (
    <View>
      {message.action ? <JobberNotice discussionId={discussionId} message={message} /> : prompt}
      <ChatBubble {...bubble} createdAt={message.created_at} />
    </View>
  );
});

const DateChangeCard = ({ message, change }: { message: ReceivedMessage; change: DateTimeChangeRequest }) => {
  'use no memo';
  const store = useStore<State>();
  const dispatch = useDispatch();
  const withdraw = () => {
    // A second request would be refused, and the first one's success would go unseen.
    if (selectLoading('cancelChangeDateRequest')(store.getState())) return;
    dispatch({ type: 'CANCEL_CHANGE_DATE_REQUEST', jobId: change.id });
  };
  return (
    <EditDateAndHourInformation
      description={message.body}
      currentUserName={message.user?.first_name}
      currentUserAvatar={message.user?.avatar}
      oldDate={change.old_date}
      oldHour={shownHour(change.old_start_hour)}
      newDate={change.new_date}
      newHour={shownHour(change.new_start_hour)}
      // A new function has the card ask for its days anew.
      dateToString={(day) => dateToString(day)}
      status={change.status}
      jobbers={change.jobbers ?? []}
      remainingHour={change.hours_until_expiration}
      cancelable
      onCancelPress={withdraw}
      containerStyle={styles.apart}
    />
  );
};

const styles = StyleSheet.create({ apart: { marginTop: spacing.m, marginBottom: spacing.xs } });
