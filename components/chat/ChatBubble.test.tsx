import { render, screen } from '@testing-library/react-native';
import { loadI18n } from '../../services/localizer';
import { ChatBubble } from './ChatBubble';

beforeAll(loadI18n);

test.each([
  ['Julie', { first_name: 'Julie', is_current_user: false }],
  ['Vous', { is_current_user: true }],
])('a screen reader hears that %s wrote a message, and its link', (author, user) => {
  render(<ChatBubble user={user} body="Voir www.exemple.fr" />);
  expect(screen.getByLabelText(`${author}, Voir www.exemple.fr`)).toBeVisible();
  expect(screen.getByRole('link')).toHaveTextContent('www.exemple.fr');
});
