import { render, screen } from '@testing-library/react-native';
import { ChatBubble } from './ChatBubble';

const me = { is_current_user: true };
const newest = { isLast: true, isLastGroup: true, createdAt: 'à 9:21' };

test.each([
  ['the receipt of my newest message', { ...newest, user: me, seenBy: 'Vu' }, 'Vu'],
  ['its time without a receipt', { ...newest, user: me, seenBy: '' }, 'Envoyé à 9:21'],
  ['the time of a message without author', { ...newest, seenBy: 'Vu' }, 'Envoyé à 9:21'],
  ['nothing while it is sent', { ...newest, user: me, isLoading: true }, ''],
  ['nothing when it was never sent', { isLastGroup: true, user: me, haveError: true }, ''],
])('says %s', (_, props, caption) => {
  render(<ChatBubble body="Bonjour" {...props} />);
  expect(screen.queryByText(/^(Envoyé|Vu)/)?.props.children ?? '').toBe(caption);
});
