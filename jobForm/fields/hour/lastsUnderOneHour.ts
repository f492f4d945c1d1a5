import { getHourDiff } from '../../../services/hours';

/** Care may run past midnight, but needs an hour; equal hours are no care at all. */
export const lastsUnderOneHour = (start: number, end: number) =>
  getHourDiff(start, end) < 1 || Math.abs(end - start) < 1;
