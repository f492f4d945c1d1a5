import { colors } from '@tornelo/tornelo-ui';
import { getDates } from '../../../services/time/dates';

/** How a day of the calendar is drawn. */
export interface DayMark {
  /** The day opens a period, closes it, or is the whole of it. */
  startingDay?: boolean;
  endingDay?: boolean;
  color?: string;
  textColor?: string;
  disabled?: boolean;
  disableTouchEvent?: boolean;
}
/** By "YYYY-MM-DD". */
export type MarkedDates = Record<string, DayMark>;

const markDay = (startingDay: boolean, endingDay: boolean): DayMark =>
  startingDay || endingDay
    ? { startingDay, endingDay, color: colors.primary500, textColor: colors.white }
    : { color: colors.primary100, textColor: colors.primary800 };

/** The chosen day, or all days from the first to the last. */
export const markPeriod = (first?: string | null, last = first): MarkedDates =>
  first && last
    ? Object.fromEntries(getDates(first, last).map((day) => [day, markDay(day === first, day === last)]))
    : {};
