import type { HelpCentre, HelpEntry } from '../../store/actions/help';
import type { Country } from '../places/towns';
import { fr } from './fr';
import { nl } from './nl';

import {
  type ArticleKey,
  ONLY_IN_FRANCE,
  POPULAR,
  SECTIONS,
  type SectionKey,
  SUBJECTS,
  type SubjectKey,
} from './outline';

const sectionKeys = Object.keys(SECTIONS) as SectionKey[];
const articleKeys = sectionKeys.flatMap((key): readonly ArticleKey[] => SECTIONS[key]);
const sectionId = (key: SectionKey) => 360004000100 + sectionKeys.indexOf(key);
const articleId = (key: ArticleKey) => 360011000100 + articleKeys.indexOf(key);

export const isArticle = (id: unknown) => articleKeys.some((key) => articleId(key) === Number(id));

/** Articles as other pages offer them. */
export const articles = (...keys: ArticleKey[]) =>
  keys.map((key) => ({ name: fr.articles[key]?.[0] ?? '', zendesk_id: articleId(key) }));

/** `site` is the address of the marketplace's site, to which some articles lead. */
export const helpCentre = (
  country: Country,
  site: string,
  language: 'fr' | 'nl' = 'fr',
): Omit<HelpCentre, 'active_jobs' | 'done_jobs'> => {
  const texts = { fr, nl }[language];
  const isOffered = (key: SectionKey) => country === 'fr' || !ONLY_IN_FRANCE.includes(key);
  const body = (html: string) =>
    html
      .replace('{site}', site)
      .replace(/article\/(\w+)/g, (_, key: ArticleKey) => `article/${articleId(key)}`)
      .replace(/ €/g, country === 'ch' ? ' CHF' : ' €')
      .replace(/ (?=[€:;?!»%])|(?<=«) /g, '\u00a0');

  const entries: HelpEntry[] = [];
  for (const subject of Object.keys(SUBJECTS) as SubjectKey[]) {
    const { id, sections } = SUBJECTS[subject];
    const offered = sections.filter(isOffered);
    entries.push({ zendesk_id: id, name: texts.subjects[subject], sections_zendesk_ids: offered.map(sectionId) });
    for (const section of offered) {
      const keys: readonly ArticleKey[] = SECTIONS[section];
      const name = texts.sections[section] ?? '';
      entries.push({ zendesk_id: sectionId(section), name, articles_zendesk_ids: keys.map(articleId) });
      for (const key of keys) {
        const [title, html] = texts.articles[key] ?? ['', ''];
        entries.push({ zendesk_id: articleId(key), name: title, body: body(html) });
      }
    }
  }
  return {
    categories_zendesk_ids: Object.values(SUBJECTS).map(({ id }) => id),
    promoted_articles_ids: POPULAR.map(articleId),
    dictionary: Object.fromEntries(entries.map((entry) => [entry.zendesk_id, entry])),
  };
};
