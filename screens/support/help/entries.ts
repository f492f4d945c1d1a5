import type { HelpEntry } from '../../../store/actions/help';
import type { Faq } from '../../../store/faq';

/** A subject's sections or a section's articles. An article has none. */
export const childrenOf = (entry: HelpEntry) => entry.sections_zendesk_ids ?? entry.articles_zendesk_ids;

/** An id that the dictionary lacks is left out. */
export const entriesOf = (dictionary: Faq['dictionary'], ids?: number[] | null) =>
  (ids ?? []).flatMap((id) => dictionary[id] ?? []);

export const articlesOf = (dictionary: Faq['dictionary']) =>
  Object.values(dictionary).filter((entry) => !childrenOf(entry));

const plain = (text = '') =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

/** The articles that hold a word of the query, those of the longest word first. A stray space lists all the others. */
export const searchArticles = (articles: HelpEntry[], query: string) => {
  const texts = articles.map((article) => ({ article, text: `${plain(article.name)} ${plain(article.body)}` }));
  const words = plain(query)
    .split(' ')
    .sort((a, b) => b.length - a.length);
  const found = words.flatMap((word) => texts.filter(({ text }) => text.includes(word)));
  return [...new Set(found)].map(({ article }) => article);
};
