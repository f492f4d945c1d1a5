import { type DateInput, dateToDefaultFormat, dayOf, daysAhead, daysFromTo } from './dates';

type Day = ReturnType<typeof dayOf>;

/** Days that a calendar shows as disabled, by "YYYY-MM-DD". */
export type CalendarMarks = Record<string, { disabled: true; disableTouchEvent: true }>;

const markAll = (days: Day[]): CalendarMarks =>
  Object.fromEntries(days.map((day) => [dateToDefaultFormat(day), { disabled: true, disableTouchEvent: true }]));

const daysBetween = (first: Day, last: Day) =>
  Array.from({ length: daysFromTo(first, last) + 1 }, (_, index) => first.add(index, 'day'));

/** The weekdays (0 is Monday) of a period, this month unless told, and every day of it up to tomorrow. */
export const getDisabledDays = (start?: DateInput | null, end?: DateInput | null, weekdays: number[] = []) => {
  const first = start ? dayOf(start).startOf('day') : dayOf().startOf('month');
  const last = end ? dayOf(end) : dayOf().endOf('month');
  const tomorrow = dayOf().add(1, 'day');
  const closed = daysBetween(first, last).filter((day) => weekdays.includes((day.day() + 6) % 7));
  return markAll([...closed, ...daysBetween(first, tomorrow)]);
};

/** Every day of a month but the monthly payment day, and that one too once it has come. */
export const getDisabledDates = (date: DateInput | null | undefined, day: number) => {
  const month = dayOf(date ?? undefined);
  const paymentDay = Math.min(day, month.daysInMonth());
  const isFree = (each: Day) => each.date() === paymentDay && daysAhead(each) > 0;
  return markAll(daysBetween(month.startOf('month'), month.endOf('month')).filter((each) => !isFree(each)));
};
