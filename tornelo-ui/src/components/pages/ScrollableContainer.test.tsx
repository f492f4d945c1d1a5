import { fireEvent, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { ScrollableContainer } from './ScrollableContainer';

test('the title passes into the header of its own page only', () => {
  const spring = jest.spyOn(Animated, 'spring');
  render(
    <>
      <ScrollableContainer title="Compte" testID="Compte" />
      <ScrollableContainer title="Cadeaux" testID="Cadeaux" />
    </>,
  );
  for (const page of ['Compte', 'Cadeaux']) {
    fireEvent(screen.getByText(page), 'layout', { nativeEvent: { layout: { height: 40 } } });
  }
  const steps = [
    ['Compte', 37, 'stays'],
    ['Compte', 38, 1],
    ['Compte', 90, 'stays'],
    ['Cadeaux', 200, 1],
    ['Cadeaux', 0, 0],
    ['Compte', 37, 0],
  ] as const;
  for (const [page, y, opacity] of steps) {
    spring.mockClear();
    fireEvent.scroll(screen.getByTestId(page), { nativeEvent: { contentOffset: { y } } });
    expect([page, y, spring.mock.calls[0]?.[1].toValue ?? 'stays']).toEqual([page, y, opacity]);
  }
});
