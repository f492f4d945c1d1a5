import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DialogHost, showDialog } from './dialog';

test('dialogs come one after the other, each with its own action', () => {
  const pressed: string[] = [];
  const show = (title: string) =>
    showDialog({ title, message: `${title} dit`, button: 'Compris', onPress: () => pressed.push(title) });
  show('Avant le départ');
  render(<DialogHost />);
  act(() => show('Le second'));

  screen.getByText('Avant le départ dit');
  expect(screen.queryByText('Le second')).toBeNull();
  fireEvent.press(screen.getByText('Compris'));
  screen.getByText('Le second');
  fireEvent.press(screen.getByText('Compris'));
  expect(screen.queryByText('Compris')).toBeNull();
  expect(pressed).toEqual(['Avant le départ', 'Le second']);
});
