import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView } from 'react-native';
import { Swiper, type SwiperHandle } from './Swiper';

const pages = ['Réservez', 'Échangez', 'Payez'].map((title) => ({ title }));

const scrolledTo = (x: number) => {
  const [carousel] = screen.UNSAFE_getAllByType(ScrollView);
  fireEvent.scroll(carousel!, { nativeEvent: { contentOffset: { x, y: 0 } } });
};

const methods = ScrollView.prototype as unknown as { scrollTo: (place: { x: number }) => void };

test('the handle moves page by page and stops at the ends', () => {
  const scrollTo = jest.spyOn(methods, 'scrollTo').mockReturnValue();
  const swiper = createRef<SwiperHandle>();
  render(<Swiper forwardedRef={swiper} pages={pages} />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 300 } } });
  act(() => {
    swiper.current!.snapToPrev();
    for (const _ of [1, 2, 3]) swiper.current!.snapToNext();
  });
  expect(scrollTo.mock.calls.map(([place]) => place.x)).toEqual([0, 300, 600, 600]);
});

test('a page is reported once, when it lies in place', () => {
  const onIndexChanged = jest.fn();
  render(<Swiper pages={pages} onIndexChanged={onIndexChanged} />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 300 } } });
  for (const x of [0, 120, 280, 300, 300, 400, 600]) scrolledTo(x);
  expect(onIndexChanged.mock.calls).toEqual([[1], [2]]);
});
