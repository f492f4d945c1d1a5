import { useState } from 'react';
import { t } from '../../services/localizer';
import { daysAhead } from '../../services/time/dates';
import { useHour } from '../../services/time/useHour';
import { DateSelector } from '../fields/date/DateSelector';
import { getMinDate } from '../fields/date/dateLimits';
import type { InitialValues } from '../initialValues';
import { type Override, stepOf } from './step';

/** Keeps a saved date only if it is after today: today may be too late by now. */
const stillAhead = (date?: string | null) => (date && daysAhead(date) > 0 ? date : null);

export const useCommonDate = ({ initialValues }: { initialValues: InitialValues }) => {
  'use no memo';
  useHour();
  const [date, setDate] = useState(() => stillAhead(initialValues.date));

  const dateConfig = ({ override }: { override?: Override } = {}) =>
    stepOf(
      t('request.step5'),
      <DateSelector value={date} onChange={setDate} />,
      // The evening, when it is too late for today, or midnight may come while the form is open.
      { canGoToNextStep: Boolean(date && date >= getMinDate()) },
      override,
    );

  return { date, dateConfig };
};
