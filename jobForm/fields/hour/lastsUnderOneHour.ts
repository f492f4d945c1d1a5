import { getHourDiff } from '../../../services/time/hours';

/** The period may run past midnight, but its start and end must be an hour apart: equal ones don't mean 24 hours. */
export const lastsUnderOneHour = (start: number, end: number) =>
  getHourDiff(start, end) < 1 || Math.abs(end - start) < 1;
