import { act, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { FileTile } from './FileTile';

const drawn = () => screen.UNSAFE_queryByType(Image);

test.each([
  ['file:///a.jpg', undefined, true],
  ['https://x.fr/a.png/view', undefined, true],
  ['file:///a.PNG', undefined, false],
  ['file:///a.pdf', 'application/pdf', false],
  ['blob:https://x.fr/1', 'image/heic', true],
  ['data:image/gif;base64,R0', undefined, true],
])('%s of type %s is drawn as a picture: %s', (uri, mimeType, isPicture) => {
  jest.spyOn(Image, 'getSize').mockImplementation(() => undefined as never);
  render(<FileTile uri={uri} mimeType={mimeType} height={136} />);
  expect(drawn() !== null).toBe(isPicture);
});

test('a picture is as wide as its proportions ask, or is cut to the given width', () => {
  let answer = (_width: number, _height: number) => {};
  jest.spyOn(Image, 'getSize').mockImplementation(((_: string, answered: typeof answer) => {
    answer = answered;
  }) as never);
  const shape = () => {
    const { width, height } = StyleSheet.flatten(drawn()?.props.style);
    return [width, height, drawn()?.props.resizeMode];
  };
  render(<FileTile uri="a.jpg" height={136} />);
  expect(shape()).toEqual([136, 136, 'contain']);
  act(() => answer(300, 200));
  expect(shape()).toEqual([204, 136, 'contain']);
  screen.rerender(<FileTile uri="a.jpg" height={136} width={100} />);
  expect(shape()).toEqual([100, 136, 'cover']);
});
