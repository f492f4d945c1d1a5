import { type ComponentProps, useState } from 'react';
import { DateSelector } from '../../jobForm/fields/date/DateSelector';
import { MultipleDateSelector } from '../../jobForm/fields/date/MultipleDateSelector';
import { FormStartEndHours } from '../../jobForm/fields/hour/FormStartEndHours';
import { HourSelector } from '../../jobForm/fields/hour/HourSelector';
import { dateToDefaultFormat, dayOf } from '../../services/time/dates';

const inDays = (days: number) => dateToDefaultFormat(dayOf().add(days, 'day'));

const Hours = ({ value, ...props }: Partial<ComponentProps<typeof HourSelector>>) => {
  const [hour, setHour] = useState(value);
  return <HourSelector {...props} title={`Heure de début : ${hour}`} value={hour} onChange={setHour} />;
};

const Period = ({ first, last }: { first?: string; last?: string }) => {
  const [start, setStart] = useState<string | null | undefined>(first);
  const [end, setEnd] = useState<string | null | undefined>(last);
  return <MultipleDateSelector startDate={start} end_date={end} onStartChange={setStart} onEndChange={setEnd} />;
};

const Care = ({ end }: { end: number }) => {
  const [start, setStart] = useState(19);
  const [last, setLast] = useState(end);
  return (
    <FormStartEndHours start_hour={start} end_hour={last} onStartHourChange={setStart} onEndHourChange={setLast} />
  );
};

export const dates = {
  DateSelector: <DateSelector value={null} onChange={() => {}} />,
  'DateSelector, chosen, some days full': (
    <DateSelector
      title="Date de la prestation"
      value={inDays(9)}
      markedDates={{ [inDays(10)]: { disabled: true, disableTouchEvent: true } }}
      onChange={() => {}}
    />
  ),
  HourSelector: <Hours date={inDays(3)} />,
  'HourSelector, whole day': <Hours fullHours value={0} />,
  MultipleDateSelector: <Period />,
  'MultipleDateSelector, chosen': <Period first={inDays(1)} last={inDays(12)} />,
  FormStartEndHours: <Care end={23} />,
  'FormStartEndHours, too short': <Care end={19.5} />,
};
