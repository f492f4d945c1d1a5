import { ChatBubble as Bubble, type ChatBubbleProps } from '@tornelo/tornelo-ui';
import { Hyperlink } from './Hyperlink';

/** A message whose web addresses can be opened. A long press shows when it was sent. */
export const ChatBubble = ({ body, ...bubble }: Omit<ChatBubbleProps, 'body'> & { body: string | null }) => (
  <Bubble
    {...bubble}
    timeOn="longPress"
    body={Hyperlink(body ?? '', bubble.user?.is_current_user ? 'white' : 'gray900')}
  />
);
