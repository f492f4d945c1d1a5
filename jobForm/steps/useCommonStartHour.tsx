import { useState } from 'react';
import { t } from '../../services/localizer';
import { HourSelector } from '../fields/hour/HourSelector';
import type { InitialValues } from '../initialValues';
import { type Override, stepOf } from './step';

interface Given {
  initialValues: InitialValues;
  /** Today and tomorrow offer fewer hours. */
  date: string | null;
}

export const useCommonStartHour = ({ initialValues, date }: Given) => {
  const [start_hour, setStartHour] = useState(initialValues.start_hour || null);

  const startHourConfig = ({ override }: { override?: Override } = {}) =>
    stepOf(
      t('request.step6'),
      <HourSelector date={date} value={start_hour} onChange={setStartHour} />,
      { canGoToNextStep: Boolean(date) },
      override,
    );

  return { start_hour, startHourConfig };
};
