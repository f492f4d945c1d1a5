import { say } from '@tornelo/tornelo-ui';
import { useEffect, useRef } from 'react';
import { t } from '../../../services/localizer';
import type { DiscussionMessage } from '../../../store/actions/discussions';
import { isOutgoing, newestId } from '../../../store/messages';

/** Has a screen reader say which message could not be sent, and what the others write while the conversation is open. */
export const useNewsAloud = (messages: DiscussionMessage[] = [], isOpen: boolean) => {
  const known = useRef({ messages, newest: Infinity });
  useEffect(() => {
    const before = known.current;
    // What a load brings as the conversation opens was there before.
    known.current = { messages, newest: (isOpen ? newestId({ messages }) : undefined) ?? Infinity };
    const news = messages.flatMap((message) => {
      if (isOutgoing(message)) {
        const hasFailed = message.error && !before.messages.includes(message);
        return hasFailed ? `${t('alert.error')}, ${message.body}` : [];
      }
      if (message.id <= before.newest || message.user?.is_current_user) return [];
      return [message.user?.first_name, message.body].filter(Boolean).join(', ');
    });
    if (news.length) say(news.reverse().join('\n'));
  }, [messages, isOpen]);
};
