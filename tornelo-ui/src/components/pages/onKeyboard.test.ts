import { Keyboard, type KeyboardEvent } from 'react-native';
import { onKeyboard } from './onKeyboard';

test('a floating keyboard, whose height Android tells as below zero, lifts nothing', () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const show = jest.fn();
  const hide = jest.fn();
  onKeyboard(show, hide);
  listen.mock.calls.find(([name]) => name.endsWith('Show'))?.[1]({ endCoordinates: { height: -48 } } as KeyboardEvent);
  expect(show).not.toHaveBeenCalled();
  expect(hide).toHaveBeenCalledTimes(1);
});
