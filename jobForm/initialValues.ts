import type { JobRequest, RequestAddress, SavedAddress } from '../store/actions/jobRequest';
import type { Jobber } from '../store/actions/jobs';

type Saved = Omit<JobRequest, 'address' | 'destination_address' | 'options'>;

/** What a form starts from: any answer may be there already. */
export interface InitialValues extends Partial<Saved> {
  category: number;
  /** As a text; the address records are `addresses`. */
  address?: string;
  destination_address?: string | RequestAddress | null;
  options?: unknown;
  addresses?: SavedAddress[];
  /** Those who have worked for the customer before. */
  jobbers?: Jobber[];
  pricing?: { recommended?: number };
}

/** What the marketplace presets for a new request. */
export interface NewJobAnswer extends Partial<InitialValues> {
  previous_job?: Partial<InitialValues>;
}

const NUMBERS = ['nb_jobbers', 'nb_hours', 'start_hour', 'end_hour', 'nh_specific', 'nh_specific3', 'floor'] as const;

/** Some answers come back as texts, which would be joined instead of added. */
const withNumbers = (values: InitialValues): InitialValues => {
  const numbers = NUMBERS.flatMap((field) => {
    const value = values[field];
    const isNumeric = typeof value === 'string' && value.trim() !== '' && Number.isFinite(Number(value));
    return isNumeric ? [[field, Number(value)]] : [];
  });
  return { ...values, ...Object.fromEntries(numbers) };
};

interface Opening {
  categoryId: number;
  previousJobId?: number;
  savedData?: Partial<InitialValues>;
  search?: string;
}

/** An earlier job's answers beat the draft's, which beat the search text, which beats the marketplace's title. */
export const initialValuesOf = (
  { previous_job, ...answer }: NewJobAnswer,
  { categoryId, previousJobId, savedData, search }: Opening,
) =>
  withNumbers({
    ...answer,
    category: categoryId,
    previous_job_id: previousJobId,
    title: search,
    ...savedData,
    ...previous_job,
  });

/** The saved answer to a question about a number. */
export const savedNumber = (answer: unknown) => (typeof answer === 'number' ? answer : null);
