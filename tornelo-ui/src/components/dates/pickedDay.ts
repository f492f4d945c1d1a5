import dayjs from 'dayjs';
import { type Ref, useEffect } from 'react';

export interface DatePickerHandle {
  open: () => void;
}

export interface DatePickerProps {
  ref?: Ref<DatePickerHandle>;
  /** "YYYY-MM-DD", or empty. */
  value?: string | null;
  onDateChange: (day: string) => void;
  locale?: string;
  /** Offers every day until today, as for a child. Without it the person must be of age. */
  isBirthdate?: boolean;
}

/** The last selectable day: today, or the latest birth date of an adult. */
export const latestDay = (isBirthdate = false) => {
  const now = new Date();
  return isBirthdate ? now : new Date(now.getFullYear() - 18, now.getMonth(), now.getDate());
};

/** The date that a picker opens on, at local midnight. */
export const startDay = (value?: string | null) => (value ? dayjs(value).toDate() : new Date(1990, 0, 1));

export const dayText = (day: Date) => dayjs(day).format('YYYY-MM-DD');

/** Sets the date locale globally, not only for this picker. */
export const useDateLocale = (locale?: string) =>
  useEffect(() => {
    if (locale) dayjs.locale(locale);
  });
