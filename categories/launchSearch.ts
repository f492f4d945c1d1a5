import { Localizer } from '../services/localizer';
import { plainText } from '../services/plainText';
import { CATEGORIES } from './categories';
import { categoryName } from './categoryName';
import { SEARCH_CATEGORIES, type SearchCategoryEntry } from './searchCategories';
import { similarity } from './similarity';

interface Hit {
  item: Pick<SearchCategoryEntry, 'id' | 'n' | 'exclude'> & { weight: number };
}

const CLOSE = 0.8;
const idleWords = ['les', 'des', 'une', 'pour', 'faire', 'veux'];

const prepareEntry = (entry: SearchCategoryEntry) => {
  const name = entry.n.toLowerCase();
  // The keywords are French: Dutch customers search for the names that they read.
  const shownWords = Localizer.locale.startsWith('nl') ? plainText(categoryName(entry.id)).split(' ') : [];
  const keywords = [...entry.t, ...shownWords];
  return {
    ...entry,
    keywords,
    /** The words of the name count only when a keyword matches too. */
    nameWords: plainText(name).split(' '),
    /** Texts for the substring search, in order. Dutch skips short keywords: its words contain them by chance. */
    texts: shownWords.length
      ? keywords.filter(({ length }) => length > 3)
      : keywords.slice(0, 1).concat(name.split(' '), keywords.slice(1)),
  };
};
type Entry = ReturnType<typeof prepareEntry>;

const prepare = (locale: string) => {
  const entries = SEARCH_CATEGORIES.filter(({ id, t }) => t.length && !CATEGORIES.others.includes(id)).map(
    prepareEntry,
  );
  const words = [...new Set(entries.flatMap(({ keywords, nameWords }) => keywords.concat(nameWords)))];
  return { locale, entries, words, resemblances: new Map<string, Map<string, number>>() };
};
let prepared: ReturnType<typeof prepare> | undefined;

/** 1 for the same word, far less for one with a typo, 0 for another word. */
const compare = (typed: string, word: string) => {
  const [shorter, longer] = typed.length < word.length ? [typed, word] : [word, typed];
  // The difference in length is a lower bound of the edit distance: it rules out most pairs cheaply.
  if (shorter.length / longer.length < CLOSE) return 0;
  const closeness = similarity(typed, word, CLOSE);
  return closeness < CLOSE ? 0 : closeness ** 10;
};

/** The known words that resemble a typed one. Cached, since a keystroke changes only one word of the query. */
const resembling = (typed: string, { words, resemblances }: ReturnType<typeof prepare>) => {
  const known = resemblances.get(typed);
  if (known) return known;
  const found = new Map<string, number>();
  for (const word of words) {
    const value = compare(typed, word);
    if (value) found.set(word, value);
  }
  resemblances.set(typed, found);
  return found;
};

const weigh = ({ keywords, nameWords }: Entry, typed: Map<string, number>[]) => {
  let weight = 0;
  for (const values of typed) {
    for (const keyword of keywords) {
      const value = values.get(keyword);
      if (!value) continue;
      weight += value;
      for (const word of nameWords) weight += values.get(word) ?? 0;
    }
  }
  return weight;
};

/** The position of a typed word inside one of the entry's texts, or of such a text inside the word. */
const locate = ({ texts }: Entry, typed: string[]) => {
  for (const word of typed) {
    for (const text of texts) {
      const place = text.indexOf(word);
      if (place >= 0) return place;
      const reverse = word.indexOf(text);
      if (reverse >= 0) return reverse;
    }
  }
  return -1;
};

type Found = [entry: Entry, weight: number];
const toHits = (found: Found[]): Hit[] =>
  found.map(([{ id, exclude }, weight]) => ({ item: { id, n: categoryName(id), weight, exclude } }));

/** The categories that a text asks for, best first. Words that resemble nothing are looked for inside others. */
export const launchSearch = (text: string) => {
  if (prepared?.locale !== Localizer.locale) prepared = prepare(Localizer.locale);
  const table = prepared;
  const typed = plainText(text)
    .split(/\b/)
    .filter((word) => word.length > 2 && !idleWords.includes(word));

  const alike = typed.map((word) => resembling(word, table));
  const similar = table.entries.map((entry): Found => [entry, weigh(entry, alike)]).filter(([, weight]) => weight > 0);
  if (similar.length) return toHits(similar.sort(([, a], [, b]) => b - a));

  const containing = table.entries.map((entry): Found => [entry, locate(entry, typed)]);
  return toHits(containing.filter(([, place]) => place >= 0).sort(([, a], [, b]) => a - b));
};
