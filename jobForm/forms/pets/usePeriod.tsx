import { useState } from 'react';
import { daysAhead, isPassedDate } from '../../../services/time/dates';
import { useHour } from '../../../services/time/useHour';
import { MultipleDateSelector } from '../../fields/date/MultipleDateSelector';
import type { InitialValues } from '../../initialValues';
import { stepOf } from '../../steps/step';

/** The first and the last day that an animal is looked after. */
export const usePeriod = ({ initialValues }: { initialValues: InitialValues }) => {
  'use no memo';
  useHour();
  const [date, setDate] = useState(initialValues.date || null);
  const [end_date, setEndDate] = useState(initialValues.end_date || null);

  const periodConfig = () =>
    stepOf(
      'Quand commence et se termine la garde ?',
      <MultipleDateSelector startDate={date} end_date={end_date} onStartChange={setDate} onEndChange={setEndDate} />,
      { canGoToNextStep: Boolean(date && end_date && !isPassedDate(date)) },
    );

  return {
    /** A period has no start hour. */
    period: { date, end_date, start_hour: undefined },
    /** Both days counted; none before they are chosen. */
    days: date && end_date ? daysAhead(end_date) - daysAhead(date) + 1 : null,
    periodConfig,
  };
};
