import type { Discussion, DiscussionMessage, OutgoingMessage } from './actions/discussions';
import { firstPage, nextPage, noPages, type Paged } from './pages';
import { slice } from './slice';

/** The lists name discussions by id; each record stands once, in `discussions`. */
export interface Discussions {
  discussions: Record<number, Discussion>;
  inProgress: number[] | null;
  terminated: Paged<number>;
}

const isOutgoing = (message: DiscussionMessage): message is OutgoingMessage => 'tmpMessageId' in message;
const idsOf = (list: Discussion[]) => list.map(({ id }) => id);

/** What a list tells of its discussions; the messages that were loaded before stay. */
const listed = (stored: Discussions['discussions'], list: Discussion[]) => {
  const discussions = { ...stored };
  for (const discussion of list) discussions[discussion.id] = { ...discussions[discussion.id], ...discussion };
  return discussions;
};

const withMessages = (
  { discussions }: Discussions,
  id: number,
  change: (messages: DiscussionMessage[]) => DiscussionMessage[],
  more?: (discussion: Discussion) => Partial<Discussion>,
) => {
  const discussion = discussions[id];
  return (
    discussion && {
      discussions: {
        ...discussions,
        [id]: { ...discussion, ...more?.(discussion), messages: change(discussion.messages ?? []) },
      },
    }
  );
};

/** Puts a message in the place of the outgoing one with that number; without one it comes first. */
const placed = (messages: DiscussionMessage[], tmpMessageId: number, message: DiscussionMessage) => {
  const isIt = (one: DiscussionMessage) => isOutgoing(one) && one.tmpMessageId === tmpMessageId;
  return messages.some(isIt) ? messages.map((one) => (isIt(one) ? message : one)) : [message, ...messages];
};

/** The whole conversation as the server has it, below what it doesn't have yet. */
const loaded = ({ discussions }: Discussions, answer: Discussion) => {
  const stored = discussions[answer.id];
  const unsent = stored?.messages?.filter(isOutgoing) ?? [];
  return {
    discussions: {
      ...discussions,
      [answer.id]: { ...stored, ...answer, messages: [...unsent, ...(answer.messages ?? [])], msg_unread: 0 },
    },
  };
};

export const discussions = slice<Discussions>(
  { discussions: {}, inProgress: null, terminated: noPages },
  {
    GET_DISCUSSIONS_RESULT: (state, answer) => ({
      discussions: listed(state.discussions, [...answer.archived_discussions, ...answer.discussions]),
      inProgress: idsOf(answer.discussions),
      terminated: firstPage(idsOf(answer.archived_discussions), answer),
    }),
    GET_MORE_DISCUSSIONS_RESULT: (state, answer) => ({
      discussions: listed(state.discussions, [...answer.archived_discussions, ...answer.discussions]),
      inProgress: idsOf(answer.discussions),
      terminated: nextPage(state.terminated, idsOf(answer.archived_discussions), answer),
    }),
    GET_MESSAGES_RESULT: loaded,
    CHANGE_DATE_AND_HOUR_FLOW_RESULT: loaded,
    CANCEL_CHANGE_DATE_REQUEST_RESULT: loaded,

    ADD_MESSAGES: (state, _, { jobId, message }) =>
      withMessages(state, jobId, (messages) =>
        placed(messages, message.tmpMessageId, { ...message, loading: true, error: false }),
      ),
    CREATE_MESSAGE_RESULT: (state, { message }, { jobId, tmpMessageId }) =>
      withMessages(
        state,
        jobId,
        // A refresh may have brought the server's copy already.
        (messages) =>
          placed(
            messages.filter((one) => isOutgoing(one) || one.id !== message.id),
            tmpMessageId,
            message,
          ),
        ({ users }) => ({ users: users.map((user) => ({ ...user, last_message_read: false })) }),
      ),
    CREATE_MESSAGE_ERROR: (state, _, { jobId, tmpMessageId }) =>
      withMessages(state, jobId, (messages) =>
        messages.map((one) =>
          isOutgoing(one) && one.tmpMessageId === tmpMessageId ? { ...one, loading: false, error: true } : one,
        ),
      ),
  },
);

/**
 * Nobody sends the last run's messages any more: they wait for another try.
 * Their numbers are below zero, out of the way of those that this run gives.
 */
export const restoreDiscussions = (stored: Discussions): Discussions => {
  let last = 0;
  const waiting = (message: DiscussionMessage) => {
    if (!isOutgoing(message)) return message;
    last -= 1;
    return { ...message, tmpMessageId: last, loading: false, error: true };
  };
  const discussions = Object.entries(stored.discussions).map(([id, discussion]) => [
    id,
    discussion.messages ? { ...discussion, messages: discussion.messages.map(waiting) } : discussion,
  ]);
  return { ...stored, discussions: Object.fromEntries(discussions) };
};

export const unsentMessages = ({ discussions }: Discussions) => ({
  discussions: Object.fromEntries(
    Object.values(discussions).flatMap((discussion) => {
      const messages = discussion.messages?.filter(isOutgoing);
      return messages?.length ? [[discussion.id, { ...discussion, messages }]] : [];
    }),
  ),
});

export const selectDiscussions = (state: { discussions: Discussions }) => state.discussions;
