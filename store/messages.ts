// Merges outgoing messages and the server's answers into a conversation's messages, newest first.
import type { Discussion, DiscussionMessage, OutgoingMessage, ReceivedMessage } from './actions/discussions';

export const isOutgoing = (message: DiscussionMessage): message is OutgoingMessage => 'tmpMessageId' in message;
const isReceived = (message: DiscussionMessage): message is ReceivedMessage => !isOutgoing(message);

const numbered = (tmpMessageId: number) => (message: DiscussionMessage) =>
  isOutgoing(message) && message.tmpMessageId === tmpMessageId;

/** Puts a message in the place of the outgoing one with that number; without one it comes first. */
const placed = (messages: DiscussionMessage[], tmpMessageId: number, message: DiscussionMessage) => {
  const place = messages.findIndex(numbered(tmpMessageId));
  return place < 0 ? [message, ...messages] : messages.map((one, index) => (index === place ? message : one));
};

/** The newest received message's id; undefined when the discussion has messages that aren't loaded yet. */
export const newestId = ({ messages = [], last_message }: Pick<Discussion, 'messages' | 'last_message'>) => {
  const ids = messages.filter(isReceived).map(({ id }) => id);
  return last_message && !ids.length ? undefined : Math.max(0, ...ids);
};

export const sending = (discussion: Discussion, message: OutgoingMessage) => {
  const { messages = [] } = discussion;
  const isRetry = messages.some(numbered(message.tmpMessageId));
  const writtenAfter = isRetry ? message.writtenAfter : newestId(discussion);
  return placed(messages, message.tmpMessageId, { ...message, writtenAfter, loading: true, error: false });
};

export const failed = (messages: DiscussionMessage[], tmpMessageId: number) =>
  messages.map((one) => (numbered(tmpMessageId)(one) ? { ...one, loading: false, error: true } : one));

export const confirmed = (messages: DiscussionMessage[], tmpMessageId: number, copy: ReceivedMessage) => {
  // A load may have brought the copy already.
  if (messages.some((one) => isReceived(one) && one.id === copy.id))
    return messages.filter((one) => !numbered(tmpMessageId)(one));

  const sent = { ...copy, sentAs: tmpMessageId };
  const mistaken = messages.filter(isReceived).find(({ sentAs }) => sentAs === tmpMessageId);
  if (!mistaken) return placed(messages, tmpMessageId, sent);

  // A load matched the wrong copy: it belongs to an earlier send of the same text, whose answer was lost.
  const owner = messages.filter(isOutgoing).find((message) => copyOf(message, [mistaken], []));
  const rest = messages.filter((one) => one !== owner);
  return [sent, ...rest.map((one) => (one === mistaken ? { ...mistaken, sentAs: owner?.tmpMessageId } : one))];
};

/**
 * Whether the same text may be on its way: the copies of two such sends couldn't be told apart. A send may still be
 * running (`isSending`) after a load has replaced its bubble.
 */
export const isOnItsWay = (messages: DiscussionMessage[], { body }: OutgoingMessage, isSending: boolean) =>
  messages.some((one) => (isOutgoing(one) ? one.loading : isSending && one.sentAs) && one.body?.trim() === body.trim());

/**
 * Finds the server's copy of an outgoing message among the loaded ones. The server doesn't echo our temporary id, so a
 * copy is a later message by the customer with the same text, not yet matched to another one.
 */
export const copyOf = (message: OutgoingMessage, loaded: DiscussionMessage[], stored: DiscussionMessage[]) =>
  loaded
    .filter(isReceived)
    .findLast(
      ({ id, user, body, date_time_change }) =>
        id > (message.writtenAfter ?? Infinity) &&
        user?.is_current_user &&
        !date_time_change &&
        body?.trim() === message.body.trim() &&
        !stored.some((one) => isReceived(one) && one.id === id && one.sentAs !== message.tmpMessageId),
    );

/**
 * The loaded messages, plus those that the answer lacks: the unsent ones, and the confirmed ones in `missing`. An
 * unchanged message keeps its object identity, so that its row isn't rendered again.
 */
export const refreshed = (stored: DiscussionMessage[], loaded: DiscussionMessage[], missing: number[] = []) => {
  const known = new Map(stored.filter(isReceived).map((message) => [message.id, message]));
  const delivered = new Set<DiscussionMessage>();
  // Among messages with the same words, the one that is on its way is the likeliest to have arrived.
  const unsent = stored.filter(isOutgoing).sort((a, b) => Number(!!b.loading) - Number(!!a.loading));
  for (const message of unsent) {
    const copy = copyOf(message, loaded, [...known.values()]);
    if (!copy) continue;
    known.set(copy.id, { ...copy, sentAs: message.tmpMessageId });
    delivered.add(message);
  }

  const lacking = stored.filter((one) => (isOutgoing(one) ? !delivered.has(one) : missing.includes(one.id)));
  const current = loaded.filter(isReceived).map((message) => {
    const before = known.get(message.id);
    const now = { ...message, sentAs: before?.sentAs };
    return before && JSON.stringify(before) === JSON.stringify(now) ? before : now;
  });
  return [...lacking, ...current];
};
