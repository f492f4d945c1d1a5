import { fireEvent, render, screen } from '@testing-library/react-native';
import { ViewMoreText } from './ViewMoreText';

const text = 'Un long texte';

const layOut = (...heights: number[]) => {
  const copies = screen.getAllByText(text, { includeHiddenElements: true });
  heights.forEach((height, index) => {
    fireEvent(copies[index]!, 'layout', { nativeEvent: { layout: { height } } });
  });
};

test('a text that is cut unfolds and folds again', () => {
  const afterExpand = jest.fn();
  const afterCollapse = jest.fn();
  render(
    <ViewMoreText numberOfLines={2} afterExpand={afterExpand} afterCollapse={afterCollapse}>
      {text}
    </ViewMoreText>,
  );
  layOut(48, 120);
  expect(screen.getByText(text).props.numberOfLines).toBe(2);

  fireEvent.press(screen.getByText('View More'));
  layOut(120);
  expect(screen.getByText(text).props.numberOfLines).toBeUndefined();
  expect(afterExpand).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByText('View Less'));
  expect(screen.getByText(text).props.numberOfLines).toBe(2);
  expect(afterCollapse).toHaveBeenCalledTimes(1);
});

test('a text that fits has no control', () => {
  render(<ViewMoreText numberOfLines={2}>{text}</ViewMoreText>);
  layOut(24, 24);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('View More')).toBeNull();
});
