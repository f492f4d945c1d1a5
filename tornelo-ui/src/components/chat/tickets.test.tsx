import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { colors } from '../../theme/colors';
import { TicketComment } from './TicketComment';
import { TicketDiscussion } from './TicketDiscussion';

test.each([
  [0, colors.gray600, false],
  [2, colors.body, true],
])('a ticket with %d unread messages', (unreadMessages, color, counted) => {
  render(<TicketDiscussion title="Facture" body="Merci !" unreadMessages={unreadMessages} />);
  expect(screen.getByText('Merci !')).toHaveStyle({ color });
  expect(screen.queryByText('2') !== null).toBe(counted);
});

test('a message: closed up, its signature set back, its files opened by a press', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  render(
    <TicketComment
      firstName="Inès"
      createdAt="Hier"
      body={'Bonjour,<br><br /> <br>à demain.<div class="signature">Service client</div>'}
      attachments={[{ file_name: 'facture.pdf', file_url: 'https://x.fr/1' }]}
    />,
  );
  expect((await screen.findByText(/demain/)).props.children).toBe('\n\nà demain.');
  expect(screen.getByText(/Service client/)).toHaveStyle({ color: colors.gray600 });
  fireEvent.press(screen.getByRole('button', { name: /facture.pdf/ }));
  await Promise.resolve();
  expect(opened).toHaveBeenCalledWith('https://x.fr/1');
});
