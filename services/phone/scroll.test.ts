import { isCloseToBottom } from './scroll';

test.each([
  [380, 1000, true],
  [379, 1000, false],
  [0, 0, false],
])('scrolled to %d of %d: near the end %s', (y, height, near) => {
  const width = 390;
  expect(
    isCloseToBottom({
      layoutMeasurement: { width, height: 600 },
      contentOffset: { x: 0, y },
      contentSize: { width, height },
    }),
  ).toBe(near);
});
