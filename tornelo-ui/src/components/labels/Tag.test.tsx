import { fireEvent, render, screen } from '@testing-library/react-native';
import { Tag } from './Tag';

test('a tag is drawn again only for another title, type or ground', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const close = () => fireEvent.press(screen.getByRole('button', { name: 'Supprimer Jardin' }));
  render(<Tag.Small title="Jardin" closable onClose={first} />);
  screen.rerender(<Tag.Small title="Jardin" closable onClose={second} containerStyle={{ marginTop: 4 }} />);
  close();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 0]);

  screen.rerender(<Tag.Small title="Jardin" closable onClose={second} containerStyle={{ backgroundColor: 'red' }} />);
  close();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 1]);
});
