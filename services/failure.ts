import { HttpError, LateAnswer } from './HttpError';
import { t } from './localizer';

export interface Failure {
  kind: 'noNetwork' | 'signedOut' | 'refused' | 'other';
  /** What to tell the customer; empty when there is nobody left to tell. */
  message: string;
  /** The fields that the server found at fault. */
  fields: string[];
  /** What came with the refusal, such as `must_reset_card`. */
  data: Record<string, unknown>;
}

const recordOf = (value: unknown) => (value && typeof value === 'object' ? value : {}) as Record<string, unknown>;
const listOf = (value: unknown): unknown[] => [value].flat();
const isText = (value: unknown): value is string => typeof value === 'string' && value.trim() !== '';

/** The HTTP client's error holds the answer; `checkCesu` rejects with the answer's body alone. */
const answerOf = (error: unknown) => {
  const given = recordOf(error);
  if (given.response) return recordOf(given.response);
  return 'error_message' in given || 'errors' in given ? { data: given } : undefined;
};

/** The one reader of whatever went wrong with a request. `fallback` is shown when the server gave no reason. */
export const failureOf = (error: unknown, fallback = t('alert.error')): Failure => {
  if (error instanceof LateAnswer) return { kind: 'other', message: '', fields: [], data: {} };
  const answer = answerOf(error);
  if (!answer) {
    // Without an answer `checkCesu` rejects with nothing.
    return error === undefined || error instanceof HttpError
      ? { kind: 'noNetwork', message: t('alert.noNetwork'), fields: [], data: {} }
      : { kind: 'other', message: fallback, fields: [], data: {} };
  }

  const { errors, error_message, data } = recordOf(answer.data);
  const faults = listOf(errors).map(recordOf);
  const details = { fields: faults.flatMap(Object.keys), data: recordOf(data) };
  // The same text as the sign-out's toast, so that a caller's own toast doesn't change the message.
  if (answer.status === 401) return { kind: 'signedOut', message: t('errors.logout'), ...details };

  // A server that broke down, or a gateway in its place, doesn't say what became of the request.
  const kind = Number(answer.status) >= 500 ? 'other' : 'refused';
  return {
    kind,
    message: [...faults.flatMap(Object.values).flat(), error_message].find(isText) ?? fallback,
    ...details,
  };
};
