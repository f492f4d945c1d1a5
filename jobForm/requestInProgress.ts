import { removeData, storeData, storedValue } from '@tornelo/tornelo-ui';
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import type { JobRequest } from '../store/actions/jobRequest';

const KEY = 'requestInProgress';
/** What an open form held when the app went out of sight. */
const OPEN = 'openRequest';

/** The request that the customer left unfinished; his addresses may have changed when he comes back. */
export type JobRequestDraft = Omit<JobRequest, 'address'>;

const draftOf = ({ address, ...draft }: JobRequest): JobRequestDraft => draft;

export const keepDraft = (request: JobRequest) => storeData(KEY, draftOf(request));
export const readDraft = () => storedValue<JobRequestDraft>(KEY);
export const dropDraft = () => removeData(KEY);

/** Out of sight the app may end, and a browser may load its page anew: what an open form holds is noted before. */
export const useNotedRequest = (request: JobRequest) => {
  const latest = useRef(request);
  useEffect(() => {
    latest.current = request;
  }, [request]);

  useEffect(() => {
    const sight = AppState.addEventListener('change', (state) => {
      if (state !== 'active') void storeData(OPEN, latest.current);
    });
    return () => {
      sight.remove();
      void removeData(OPEN);
    };
  }, []);
};

let interrupted: JobRequest | null = null;

/** For the app's start: a form that its end has interrupted was left unfinished too. */
export const recoverRequest = async () => {
  interrupted = await storedValue<JobRequest>(OPEN);
  if (!interrupted) return;
  await keepDraft(interrupted);
  await removeData(OPEN);
};

/** The first form after the start goes on with the answers, if it is the one that was interrupted. */
export const takeInterrupted = (category: number) => {
  const taken = interrupted;
  interrupted = null;
  return taken?.category === category ? taken : undefined;
};
