import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Slider } from './Slider';
// Preloads the lazy slider, or the first test would time out waiting for it.
import './RangeTrack';

const handlers = { onValuesChange: jest.fn(), onValuesChangeStart: jest.fn(), onValuesChangeFinish: jest.fn() };
beforeEach(() => jest.clearAllMocks());

const step = (thumb: number, actionName: string) =>
  fireEvent(screen.getAllByRole('slider')[thumb]!, 'accessibilityAction', { nativeEvent: { actionName } });

test('a screen reader moves the thumb by steps and within the range', async () => {
  render(<Slider {...handlers} title="Heures" values={[39]} minValue={1} maxValue={40} valuesDisplay="39 h" />);
  await act(async () => {});
  expect(screen.getByRole('slider', { name: 'Heures' })).toHaveAccessibilityValue({ now: 39, text: '39 h' });
  step(0, 'increment');
  expect(handlers.onValuesChange).toHaveBeenCalledWith([40]);
  expect(handlers.onValuesChangeFinish).toHaveBeenCalledWith();

  screen.rerender(<Slider {...handlers} values={[40]} minValue={1} maxValue={40} />);
  step(0, 'increment');
  expect(handlers.onValuesChange).toHaveBeenCalledTimes(1);
});

test('a finger takes the thumb only: beside it, a swipe scrolls the page', async () => {
  render(<Slider {...handlers} values={[1]} minValue={1} maxValue={40} />);
  await act(async () => {});
  const track = screen.UNSAFE_getAllByType(View).find(({ props }) => props.onStartShouldSetResponder)!;
  const takes = (locationX: number) =>
    fireEvent(track, 'startShouldSetResponder', { nativeEvent: { locationX, locationY: 20 } });
  expect([takes(20), takes(200)]).toEqual([true, false]);
});

test('two thumbs meet but do not cross, and have no pop-up', async () => {
  render(<Slider {...handlers} values={[3, 4]} minValue={0} maxValue={10} valuesDisplay="3 - 4" showValuePopup />);
  await act(async () => {});
  expect(screen.getAllByText('3 - 4', { includeHiddenElements: true })).toHaveLength(1);
  step(1, 'decrement');
  expect(handlers.onValuesChange).toHaveBeenCalledWith([3, 3]);
  screen.rerender(<Slider {...handlers} values={[3, 3]} minValue={0} maxValue={10} />);
  step(1, 'decrement');
  expect(handlers.onValuesChange).toHaveBeenCalledTimes(1);
});
