import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Input } from '../fields/Input';
import { Pressable } from './Pressable';

const pay = jest.fn();

/** Its button opens what pays, in the same place. */
const Page = ({ delay = 0 }) => {
  const [isOpen, setOpen] = useState(false);
  const open = () => void setTimeout(() => setOpen(true), delay);
  return (
    <>
      {isOpen ? (
        <Pressable accessibilityLabel="Payer" onPress={pay} />
      ) : (
        <>
          <Pressable accessibilityLabel="Continuer" onPress={open} />
          <Input.Text label="Code" onSubmitEditing={open} />
        </>
      )}
    </>
  );
};

/** In frames: what a timer changes is drawn at its time. */
const wait = (time: number) => {
  for (let passed = 0; passed < time; passed += 20) act(() => jest.advanceTimersByTime(20));
};
const tap = (name: string, pageX = 195, pageY = 800) =>
  fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { pageX, pageY } });

beforeAll(() => jest.useFakeTimers());
beforeEach(() => {
  pay.mockClear();
  // What an earlier test has tapped is long ago.
  jest.advanceTimersByTime(10_000);
});

test.each([
  { name: 'the second tap of a double tap', delay: 0, taps: [300], paid: 0 },
  { name: 'a tap just after a late answer', delay: 900, taps: [1100], paid: 0 },
  { name: 'impatient taps, one after the other', delay: 0, taps: [300, 600, 900], paid: 0 },
  { name: 'a tap that was meant', delay: 0, taps: [600], paid: 1 },
])('$name pays $paid times', ({ delay, taps, paid }) => {
  render(<Page delay={delay} />);
  tap('Continuer');
  let time = 0;
  for (const at of taps) {
    wait(at - time);
    time = at;
    tap('Payer', 200, 795);
  }
  expect(pay).toHaveBeenCalledTimes(paid);
});

test('elsewhere a tap acts at once, and so does a screen reader’s', () => {
  render(<Page />);
  tap('Continuer');
  wait(100);
  tap('Payer', 60, 400);
  fireEvent.press(screen.getByRole('button', { name: 'Payer' }));
  expect(pay).toHaveBeenCalledTimes(2);
});

test('the second tap on the keyboard’s own key may land anywhere', () => {
  render(<Page />);
  fireEvent(screen.getByLabelText('Code'), 'submitEditing', { nativeEvent: { text: '' } });
  wait(100);
  tap('Payer', 60, 400);
  expect(pay).not.toHaveBeenCalled();
});
