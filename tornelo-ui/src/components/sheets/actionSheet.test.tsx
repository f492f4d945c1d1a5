import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ActionSheetHost, showActionSheet } from './actionSheet';

const ask = (...options: string[]) => {
  const answered = jest.fn();
  act(() => void showActionSheet({ options, cancelIndex: options.length - 1 }).then(answered));
  return async () => {
    await waitFor(() => expect(answered).toHaveBeenCalled());
    expect(screen.queryByText(options[0]!)).toBeNull();
    return answered.mock.lastCall[0];
  };
};

test('answers with the chosen place once the sheet is gone, so that another can follow', async () => {
  render(<ActionSheetHost />);
  const first = ask('Modifier', 'Signaler', 'Annuler');
  fireEvent.press(screen.getByRole('button', { name: 'Signaler' }));
  expect(await first()).toBe(1);

  const second = ask('Coordonnées', 'Insulte', 'Autre', 'Annuler');
  fireEvent.press(screen.getByRole('button', { name: 'Autre' }));
  expect(await second()).toBe(2);
});

test('leaving the sheet is the cancel option', async () => {
  render(<ActionSheetHost />);
  const answer = ask('Supprimer', 'Annuler');
  fireEvent(screen.getByText('Supprimer'), 'requestClose');
  expect(await answer()).toBe(1);
});
