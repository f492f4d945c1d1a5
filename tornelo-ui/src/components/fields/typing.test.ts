import { caretBefore } from './caretBefore';

const page = new EventTarget();
globalThis.addEventListener = page.addEventListener.bind(page) as typeof globalThis.addEventListener;
const { afterPress } = require('./typing.web') as typeof import('./typing.web');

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

test.each([
  ['during a press', 'after it', ['mousedown'], 0],
  ['after a press', 'at once', ['mousedown', 'mouseup'], 1],
  ['by a key', 'at once, even if the end of the last press was swallowed', ['mousedown', 'keydown'], 1],
])('the mistake in a field that is left %s shows %s', async (_, __, events, calls) => {
  for (const type of events) page.dispatchEvent(new Event(type));
  const show = jest.fn();
  afterPress(show);
  expect(show).toHaveBeenCalledTimes(calls);
  page.dispatchEvent(new Event('mouseup'));
  await new Promise((resolve) => setTimeout(resolve));
  expect(show).toHaveBeenCalledTimes(1);
});
