import { t } from './localizer';

interface Answer {
  status: number;
  data?: { errors?: Record<string, string>[] | null; error_message?: string | null; data?: unknown } | null;
}

export interface Failure {
  kind: 'noNetwork' | 'signedOut' | 'refused' | 'other';
  /** What to tell the customer. */
  message: string;
  /** The fields that the server found at fault. */
  fields: string[];
}

const answerOf = (error: unknown) => (error as { response?: Answer } | undefined)?.response;
const gotNoAnswer = (error: unknown) => (error as { isAxiosError?: boolean } | undefined)?.isAxiosError === true;

/** The one reader of whatever went wrong with a request. */
export const failureOf = (error: unknown): Failure => {
  const answer = answerOf(error);
  if (!answer) {
    const kind = gotNoAnswer(error) ? 'noNetwork' : 'other';
    return { kind, message: t(kind === 'noNetwork' ? 'alert.noNetwork' : 'alert.error'), fields: [] };
  }
  const { errors, error_message } = answer.data ?? {};
  return {
    kind: answer.status === 401 ? 'signedOut' : 'refused',
    message: Object.values(errors?.[0] ?? {})[0] || error_message || t('alert.error'),
    fields: errors?.flatMap(Object.keys) ?? [],
  };
};
