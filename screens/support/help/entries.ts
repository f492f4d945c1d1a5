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

/**
 * Finds the articles that hold a word of a query, those of the longest word first. A stray space lists all the others.
 * Their texts are read once for all queries.
 */
export const articleSearch = (articles: HelpEntry[]) => {
  const texts = articles.map((article) => ({ article, text: `${plainText(article.name)} ${plainText(article.body)}` }));
  return (query: string) => {
    const words = plainText(query)
      .split(' ')
      .sort((a, b) => b.length - a.length);
    const found = words.flatMap((word) => texts.filter(({ text }) => text.includes(word)));
    return [...new Set(found)].map(({ article }) => article);
  };
};
