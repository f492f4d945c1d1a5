import type { DiscussionMessage } from '../../../store/actions/discussions';
import { formatSeenBy, type Participant, placeOf } from './conversation';

test.each([
  [[false, false, false], undefined],
  [[true], 'Vu'],
  [[false, true, false], 'Vu'],
  [[true, false, true], 'Vu par Ana, Cléo'],
  [[true, true], 'Vu par tout le monde'],
])('read by %j: %s', (read, text) => {
  const users = read.map((last_message_read, i) => ({ first_name: ['Ana', 'Bob', 'Cléo'][i], last_message_read }));
  expect(formatSeenBy(users as Participant[])).toBe(text);
});

test('bubbles form runs by author and day; the newest has no date above it', () => {
  const me = { id: 1, is_current_user: true };
  const messages = [
    { date: '2026-03-03', user: { is_current_user: true }, tmpMessageId: 1 },
    { date: '2026-03-02', user: { is_current_user: true }, tmpMessageId: 2 },
    { date: '2026-03-02', user: me },
    { date: '2026-03-02', user: { id: 2 } },
    { date: '2026-03-01' },
    { date: '2026-03-01' },
  ] as DiscussionMessage[];
  const marks = messages.map((_, index) => {
    const { isFirstGroup, isLastGroup, showTimer } = placeOf(messages, index);
    return [showTimer && 'date', isFirstGroup && 'first', isLastGroup && 'last'].filter(Boolean).join(' ');
  });
  expect(marks).toEqual(['first last', 'last', 'first', 'date first last', 'first last', 'date first last']);
});
