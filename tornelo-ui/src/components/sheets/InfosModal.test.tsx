import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as storage from '../../device/storage';
import { InfosModal } from './InfosModal';

// The other phones' and the browser's window has a name.
jest.mock('./TopLayer', () => jest.requireActual('./TopLayer.web'));

const dialog = (onPress: () => void) => (
  <InfosModal
    visible
    title="Supprimer ?"
    buttonTitle="Oui"
    onPress={onPress}
    dontAskAnymore
    dontAskAnymoreKey="asked"
  />
);

test('a ticked box is stored before the dialog answers, once', async () => {
  let stored = () => {};
  const storeData = jest.spyOn(storage, 'storeData').mockReturnValue(
    new Promise((resolve) => {
      stored = resolve;
    }),
  );
  const onPress = jest.fn();
  render(dialog(onPress));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Ne plus me demander', checked: false }));
  fireEvent.press(screen.getByRole('button', { name: 'Oui' }));
  fireEvent.press(screen.getByRole('button', { name: 'Oui' }));
  expect(storeData).toHaveBeenCalledTimes(1);
  expect(storeData).toHaveBeenCalledWith('asked', true);
  expect(onPress).not.toHaveBeenCalled();
  await act(async () => stored());
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('nothing is stored for an empty box, and a full store does not hold up the answer', async () => {
  const storeData = jest.spyOn(storage, 'storeData').mockRejectedValue(new Error('full'));
  storeData.mockClear();
  const onPress = jest.fn();
  render(dialog(onPress));
  fireEvent.press(screen.getByRole('button', { name: 'Oui' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(storeData).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('checkbox'));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Oui' })));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a screen reader calls a dialog without a title by its text', () => {
  render(<InfosModal visible description="Votre photo est trop lourde" buttonTitle="Oui" onPress={jest.fn()} />);
  screen.getByLabelText('Votre photo est trop lourde');
});
