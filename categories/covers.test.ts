import { categoryNames } from '../i18n/fr/categoryNames';
import { CATEGORIES_COVER } from './covers';

test('everything with a name has a cover, save two categories that no list shows', () => {
  const ids = Object.keys(categoryNames).flatMap((key) => key.match(/^categories\.(\d+)\.name$/)?.[1] ?? []);
  expect(ids.filter((id) => !CATEGORIES_COVER[id])).toEqual(['1110', '7017']);
});
