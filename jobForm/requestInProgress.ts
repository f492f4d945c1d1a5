import { removeData, storeData, storedValue } from '@tornelo/tornelo-ui';
import type { JobRequest } from '../store/actions/jobRequest';

const KEY = 'requestInProgress';

/** The request that the customer left unfinished, without its address record, which may change meanwhile. */
export type JobRequestDraft = Omit<JobRequest, 'address'>;

export const keepDraft = ({ address, ...draft }: JobRequest) => storeData(KEY, draft);
export const dropDraft = () => removeData(KEY);

/** An expired session leaves its user id on the device: the draft is kept for that customer only. */
export const readDraft = async () => {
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
export const keepVisitorsDraft = async (request: JobRequest) => {
  await keepDraft(request);
  // If somebody has signed in in another tab, the id is theirs: by it the tabs notice the next customer.
  if (!(await storedValue('token'))) await removeData('userId');
};
