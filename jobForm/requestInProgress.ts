import { removeData, storeData, storedValue } from '@tornelo/tornelo-ui';
import type { JobRequest } from '../store/actions/jobRequest';

const KEY = 'requestInProgress';

/** The request that the customer left unfinished; his addresses may have changed when he comes back. */
export type JobRequestDraft = Omit<JobRequest, 'address'>;

export const keepDraft = ({ address, ...draft }: JobRequest) => storeData(KEY, draft);
export const readDraft = () => storedValue<JobRequestDraft>(KEY);
export const dropDraft = () => removeData(KEY);
