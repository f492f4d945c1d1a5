import { caretBefore } from './typing.web';

test.each([
  ['4970 0000 0000 055', 11, 4],
  ['12/25', 2, 2],
  ['12/25', 0, 5],
  ['+33 6', 1, 3],
  ['+0612345678', 10, 1],
])('in %j the caret with %i characters behind it stands at %i', (text, behind, caret) => {
  expect(caretBefore(text, behind)).toBe(caret);
});

test('"Delete" passes the blanks and slashes that come back', () => {
  expect(caretBefore('06 12', 2, true)).toBe(3);
  expect(caretBefore('12/25', 2, true)).toBe(3);
});
