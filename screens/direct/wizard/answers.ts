import { settings } from '../../../services/settings';
import type { DirectFlow, Frequency, HourBounds } from '../../../store/actions/direct';
import { hourBounds, within } from '../terms/amounts';

export type Answers = Partial<DirectFlow>;

export const DEFAULT_HOURS = 3;

export const frequencyOf = ({ jobberComeAllWeeks }: Answers): Frequency => (jobberComeAllWeeks ? 'weekly' : 'monthly');

export const employeeName = ({ selectedJobber, externalJobber }: Answers) =>
  selectedJobber?.first_name || externalJobber?.first_name || 'ce prestataire';

/** A professional declares their own work, and takes no CESU vouchers. */
export const isPro = ({ selectedJobber }: Answers) => !!selectedJobber?.is_pro;

/** Merges new answers into the earlier ones, and clears those that no longer fit. */
export const withAnswers = (before: Answers, given: Answers, bounds: HourBounds): Answers => {
  const next = { ...before };

  if (given.selectedJobber) next.externalJobber = undefined;
  if (given.externalJobber) next.selectedJobber = null;

  if ('jobberComeAllWeeks' in given && given.jobberComeAllWeeks !== before.jobberComeAllWeeks) {
    next.paymentDay = undefined;
    next.date = null;
    next.nbHours &&= within(next.nbHours, hourBounds(bounds, frequencyOf(given)));
  }
  if (given.paymentDay && given.paymentDay.value !== before.paymentDay?.value) next.date = null;
  if (given.plan && given.plan !== before.plan && next.voucher) {
    const { code } = next.voucher;
    // The recap offers the free month again, and asks what a typed code is worth on the new plan.
    next.voucher = code === settings.WELCOME_VOUCHER_CODE ? null : { code };
  }

  Object.assign(next, given);

  if (isPro(next)) next.declaration = false;
  // The "no" was set because the previous jobber was a professional: ask again.
  else if (isPro(before)) next.declaration = null;
  if (next.cesu && !next.declaration) next.cesu = undefined;

  return next;
};
