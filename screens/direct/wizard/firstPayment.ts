import { dateToDefaultFormat, dayOf, getCurrentMonth, getNextMonth } from '../../../services/time/dates';
import { getDisabledDates, getDisabledDays } from '../../../services/time/disabledDays';
import { type PaymentDay, WEEKDAYS } from '../terms/paymentDays';

/** The days of a date's month on which payments can't begin. */
export const closedDays = (date: string, paymentDay: PaymentDay) => {
  if (typeof paymentDay === 'number') return getDisabledDates(date, paymentDay);
  const otherWeekdays = WEEKDAYS.flatMap((weekday, index) => (weekday === paymentDay ? [] : index));
  return getDisabledDays(dayOf(date).startOf('month'), dayOf(date).endOf('month'), otherWeekdays);
};

export const canBeginOn = (date: string, paymentDay: PaymentDay) => !closedDays(date, paymentDay)[date];

/** A day of the first month that still has a date to choose. */
export const openingMonth = (paymentDay: PaymentDay) => {
  const first = dayOf().startOf('month');
  const closed = closedDays(getCurrentMonth(), paymentDay);
  const days = Array.from({ length: first.daysInMonth() }, (_, index) => dateToDefaultFormat(first.add(index, 'day')));
  return days.every((day) => closed[day]) ? getNextMonth() : getCurrentMonth();
};
