import { removeData, storeData, storedValue } from '@tornelo/tornelo-ui';
import type { JobRequest } from '../store/actions/jobRequest';

const KEY = 'requestInProgress';

/** The request that the customer left unfinished, without its address record, which may change meanwhile. */
export type JobRequestDraft = Omit<JobRequest, 'address'>;

/** In staff mode, the token of the customer in whose place a request is written. */
export const staffModeToken = () => storedValue<string>('veltToken');

/** What staff has left unfinished, by that token. It is the customer's: it never reaches the staff member's device. */
const staffDrafts = new Map<string, JobRequestDraft>();

/**
 * Keeps a customer's request. `writtenIn` is the `staffModeToken` of when it was begun: staff mode may have ended since.
 * Whoever has signed out leaves nothing behind. A session that expired leaves its user id.
 */
export const keepDraft = async ({ address, ...draft }: JobRequest, writtenIn = staffModeToken()) => {
  const token = await writtenIn;
  if (token) staffDrafts.set(token, draft);
  else if ((await storedValue('token')) ?? (await storedValue('userId'))) await storeData(KEY, draft);
};
export const dropDraft = async () => {
  const token = await staffModeToken();
  if (token) staffDrafts.delete(token);
  else await removeData(KEY);
};

/** An expired session leaves its user id on the device: the draft is kept for that customer only. */
export const readDraft = async () => {
  const token = await staffModeToken();
  if (token) return staffDrafts.get(token) ?? null;
  const awaitsWriter = (await storedValue('userId')) !== null && !(await storedValue('token'));
  return awaitsWriter ? null : storedValue<JobRequestDraft>(KEY);
};

let readAhead: JobRequestDraft | null | undefined;

/** At the start, so that the home page can be drawn in one go. */
export const readDraftAhead = async () => {
  readAhead = await readDraft();
};

/** Only the first to ask gets it: it is not kept up to date. */
export const takeDraftReadAhead = () => {
  const draft = readAhead;
  readAhead = undefined;
  return draft;
};

/** A visitor's draft replaces one that was kept for a signed-out customer. */
export const keepVisitorsDraft = async ({ address, ...draft }: JobRequest) => {
  await storeData(KEY, draft);
  // If somebody has signed in in another tab, the id is theirs: by it the tabs notice the next customer.
  if (!(await storedValue('token'))) await removeData('userId');
};
