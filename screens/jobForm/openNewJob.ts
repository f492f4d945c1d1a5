import { navigate } from '../../services/navigation';

/** The new request's own page takes the place of everything that led to it. */
export const openNewJob = (jobId?: number, jobName?: string) => {
  navigate('Jobs');
  if (jobId) navigate('MyJobDetails', { jobId, jobName, askForNotification: true });
};
