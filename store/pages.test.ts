import { firstPage, nextPage, pageAfter } from './pages';

const answer = (page: number) => ({ page, total_pages: 3, total_count: 6 });
const items = (...ids: number[]) => ids.map((id) => ({ id }));
const loaded = nextPage(firstPage(items(1, 2), answer(1)), items(3, 4), answer(2));

test('pages follow one another', () => {
  expect(loaded).toEqual({ data: items(1, 2, 3, 4), totalCount: 6, totalPages: 3, page: 2 });
});

test('an entry that moved to the next page meanwhile comes once', () => {
  expect(nextPage(loaded, items(4, 5), answer(3)).data).toEqual(items(1, 2, 3, 4, 5));
});

test('an entry is not taken for one of another type that has its id', () => {
  const [offer, salary] = [
    { type: 'offer', id: 7 },
    { type: 'direct_payment', id: 7 },
  ];
  expect(nextPage(firstPage([offer], answer(1)), [offer, salary], answer(2)).data).toEqual([offer, salary]);
});

test('a page that was asked before the list was refreshed leaves no gap', () => {
  const refreshed = firstPage(items(7, 1), answer(1));
  expect(nextPage(refreshed, items(5, 6), answer(3))).toBe(refreshed);
});

test.each([
  ['before the first answer', null, undefined, 1],
  ['after page 2', 2, undefined, 3],
  ['after the last page', 3, 3, 3],
  ['with no total known', null, null, 1],
])('the page to ask for %s', (_, page, total, next) => {
  expect(pageAfter(page, total)).toBe(next);
});
