import type { HelpCentre, HelpEntry, HelpJob } from './actions/help';
import { slice } from './slice';

/** The help centre; its dictionary holds categories, sections and articles by their id. */
export interface Faq {
  categories: number[] | null;
  promoted: number[] | null;
  dictionary: Record<string, HelpEntry>;
  activeJobs: HelpJob[] | null;
  doneJobs: HelpJob[] | null;
}

const PROMOTED = 3;

const received = ({ dictionary }: Faq, answer: HelpCentre) => ({
  categories: answer.categories_zendesk_ids,
  promoted: answer.promoted_articles_ids.slice(0, PROMOTED),
  dictionary: { ...dictionary, ...answer.dictionary },
  activeJobs: answer.active_jobs,
  doneJobs: answer.done_jobs,
});

export const faq = slice<Faq>(
  { categories: null, promoted: null, dictionary: {}, activeJobs: null, doneJobs: null },
  { GET_FAQ_DATA_RESULT: received, GET_FAQ_NOT_LOGGED_DATA_RESULT: received },
);

export const selectFaq = (state: { faq: Faq }) => state.faq;
