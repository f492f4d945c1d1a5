import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';
import { ButtonV2 } from './ButtonV2';
import { RoundButton } from './RoundButton';

const kinds = { 'ButtonV2.Large': ButtonV2.Large, 'ButtonV2.XSmall': ButtonV2.XSmall, Button };

test.each(Object.entries(kinds))('%s takes no press while it is busy or disabled', (_, Kind) => {
  const onPress = jest.fn();
  const button = () => screen.getByRole('button', { name: 'Payer' });
  render(<Kind title="Payer" onPress={onPress} loading />);
  fireEvent.press(button());
  screen.rerender(<Kind title="Payer" onPress={onPress} disabled />);
  fireEvent.press(button());
  expect(onPress).not.toHaveBeenCalled();

  screen.rerender(<Kind title="Payer" onPress={onPress} />);
  fireEvent.press(button());
  // The press event must not pass for an argument of the action.
  expect(onPress.mock.calls).toEqual([[]]);
});

test("a lone icon has a name, its own or the icon's, with what it counts", () => {
  render(
    <>
      <RoundButton icon="times" onPress={jest.fn()} />
      <ButtonV2.Small icon="arrow-left" shape="pill" onPress={jest.fn()} />
      <RoundButton icon="times" accessibilityLabel="Retirer la photo" onPress={jest.fn()} />
      <RoundButton icon="bell" notifications={3} onPress={jest.fn()} />
    </>,
  );
  for (const name of ['Fermer', 'Retour', 'Retirer la photo', 'Notifications 3'])
    expect(screen.getByRole('button', { name })).toBeTruthy();
});

test.each([
  [{ notifications: 3 }, '3'],
  [{ alwaysShowNotification: true }, '0'],
  [{ notifications: 0 }, null],
])('a round button with %j counts %s', (props, count) => {
  render(<RoundButton icon="bell" {...props} />);
  expect(screen.queryByText(/\d/)?.props.children ?? null).toBe(count);
});
