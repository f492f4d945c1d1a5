import { render } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { tapShield } from '../platform/tapShield';
import { useTapShield } from './useTapShield';

const Page = ({ step }: { step: number }) => {
  useTapShield(step);
  return null;
};

/** Whether the app's root keeps a touch from what lies there. */
const isTaken = (pageX: number, pageY: number) =>
  tapShield.onStartShouldSetResponderCapture?.({ nativeEvent: { pageX, pageY } } as GestureResponderEvent);

test('a second tap does nothing where something new has come; others act at once', () => {
  jest.useFakeTimers();
  const { rerender } = render(<Page step={1} />);
  const tapAndGoOn = (step: number, delay: number) => {
    isTaken(195, 800);
    jest.advanceTimersByTime(delay);
    rerender(<Page step={step} />);
  };

  expect(isTaken(195, 800)).toBe(false);
  expect(isTaken(195, 800)).toBe(false);
  tapAndGoOn(2, 250);
  jest.advanceTimersByTime(400);
  expect(isTaken(60, 800)).toBe(false);
  tapAndGoOn(3, 250);
  jest.advanceTimersByTime(400);
  expect(isTaken(205, 790)).toBe(true);
  jest.advanceTimersByTime(200);
  expect(isTaken(195, 800)).toBe(false);

  // The keyboard's own key went on: the app doesn't know where it lies.
  tapAndGoOn(4, 3000);
  expect(isTaken(350, 600)).toBe(true);
});
