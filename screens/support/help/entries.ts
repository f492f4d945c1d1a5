import { plainText } from '../../../services/plainText';
import type { HelpEntry } from '../../../store/actions/help';
import type { Faq } from '../../../store/faq';

/** A subject's sections or a section's articles. An article has none. */
export const childrenOf = (entry: HelpEntry) => entry.sections_zendesk_ids ?? entry.articles_zendesk_ids;

/** An id that the dictionary lacks is left out. */
export const entriesOf = (dictionary: Faq['dictionary'], ids?: number[] | null) =>
  (ids ?? []).flatMap((id) => dictionary[id] ?? []);

export const articlesOf = (dictionary: Faq['dictionary']) =>
  Object.values(dictionary).filter((entry) => !childrenOf(entry));

/** The articles that hold a word of the query, those of the longest word first. A stray space lists all the others. */
export const searchArticles = (articles: HelpEntry[], query: string) => {
  const texts = articles.map((article) => ({ article, text: `${plainText(article.name)} ${plainText(article.body)}` }));
  const words = plainText(query)
    .split(' ')
    .sort((a, b) => b.length - a.length);
  const found = words.flatMap((word) => texts.filter(({ text }) => text.includes(word)));
  return [...new Set(found)].map(({ article }) => article);
};
