import { tagsOf } from './HomeRecurrent';

test.each([
  [[], []],
  [
    [20, 10, 5],
    [20, 10, 5],
  ],
  [
    [20, 10, 5, 8],
    [20, 10, 5, '...'],
  ],
  [
    [34, 5],
    [34, '...'],
  ],
])('answers of %j letters show as %j', (lengths, shown) => {
  const answers = lengths.map((length) => ({ key: 'a', value: 'b'.repeat(length - 'a : '.length) }));
  expect(tagsOf(answers).map((tag) => (tag === '...' ? tag : tag.length))).toEqual(shown);
});
