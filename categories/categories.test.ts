import { codeText, Localizer, loadI18n } from '../services/localizer';
import { CATEGORIES, type CategoryNode } from './categories';
import { CHRISTMAS_CATEGORIES } from './christmasCategories';
import { getCategoryTranslation } from './getCategoryTranslation';
import { SEARCH_CATEGORIES } from './searchCategories';
import { getSubjectsForCountry } from './subjects';

// The catalogue was imported before, as in the app: the country comes later.
beforeAll(async () => {
  await loadI18n();
  Localizer.country = 'be';
});

const withChildren = (nodes: CategoryNode[]): CategoryNode[] =>
  nodes.flatMap((node) => [node, ...withChildren(node.subcategories ?? [])]);

test('everything that can be chosen has a name', () => {
  const nodes = withChildren(CATEGORIES.categories);
  const others = nodes.flatMap(({ other }) => other ?? []);
  const ids = [...nodes, ...CHRISTMAS_CATEGORIES.subcategories, ...SEARCH_CATEGORIES].map(({ id }) => id);
  expect([...ids, ...others, ...CATEGORIES.others].filter((id) => !codeText(`categories.${id}.name`))).toEqual([]);
});

test('every universe and group that the search finds can be opened', () => {
  const open = withChildren(CATEGORIES.categories).filter(({ subcategories }) => subcategories?.length);
  const levels = SEARCH_CATEGORIES.filter(({ id }) => id < 1000).map(({ id }) => id);
  expect(open.map(({ id }) => id)).toEqual(expect.arrayContaining(levels));
});

test('the tree keeps the tutoring subjects of the country in which the app was started', () => {
  const subjects = () => CATEGORIES.categories.at(-1)?.subcategories?.map(({ id }) => getCategoryTranslation(id));
  expect(subjects()).toHaveLength(17);
  expect(subjects()?.slice(-2)).toEqual(['Cours particuliers : Morale', 'Cours particuliers : Économie']);
  Localizer.country = 'ch';
  expect(subjects()).toHaveLength(17);
});

test('countries offer their own subjects, in their own order', () => {
  const offered = ['fr', 'be', 'ch', 'lu', 'nl', ''].map((country) => {
    Localizer.country = country;
    return getSubjectsForCountry();
  });
  expect(offered.map(({ length }) => length)).toEqual([19, 17, 16, 16, 17, 19]);
  expect(offered[4]?.[3]).toBe('dutch');
});
