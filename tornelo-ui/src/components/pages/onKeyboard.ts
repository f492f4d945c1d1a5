import { Keyboard, type KeyboardEvent, Platform } from 'react-native';

/** iOS sends the keyboard's "will" events, Android only the "did" ones, browsers none. */
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * Runs `show` and `hide` as the keyboard comes and goes, until the returned function is called.
 * Android's `height` leaves the navigation bar out: it is how far to lift what already stands above that bar.
 */
export const onKeyboard = (show: (keyboard: KeyboardEvent['endCoordinates']) => void, hide: () => void) => {
  const listeners = [
    // A floating keyboard covers nothing. Android takes the navigation bar off that: the height is below zero.
    Keyboard.addListener(SHOW, ({ endCoordinates }) => (endCoordinates.height > 0 ? show(endCoordinates) : hide())),
    Keyboard.addListener(HIDE, hide),
  ];
  return () => {
    for (const listener of listeners) listener.remove();
  };
};
