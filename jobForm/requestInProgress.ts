import { removeData, storeData, storedValue } from '@tornelo/tornelo-ui';
import type { JobRequest } from '../store/actions/jobRequest';

const KEY = 'requestInProgress';

/** The request that the customer left unfinished; his addresses may have changed when he comes back. */
export type JobRequestDraft = Omit<JobRequest, 'address'>;

export const keepDraft = ({ address, ...draft }: JobRequest) => storeData(KEY, draft);
export const dropDraft = () => removeData(KEY);

/** A session that ended by itself leaves its customer's id on the device, and the draft waits for that customer. */
export const readDraft = async () => {
  const awaitsWriter = (await storedValue('userId')) !== null && !(await storedValue('token'));
  return awaitsWriter ? null : storedValue<JobRequestDraft>(KEY);
};

/** A visitor's draft takes the place of one that was waiting for its writer. */
export const keepVisitorsDraft = async (request: JobRequest) => {
  await keepDraft(request);
  await removeData('userId');
};
