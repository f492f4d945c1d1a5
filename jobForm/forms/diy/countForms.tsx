import { clamp } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import type { TextKey } from '../../../i18n';
import { t } from '../../../services/localizer';
import type { FormGiven } from '../../categoryForm';
import { CountStepper } from '../../steps/CountStepper';
import { stepOf } from '../../steps/step';
import { drawnForm, useFormSteps } from '../../steps/useFormSteps';

interface Counted {
  question: TextKey;
  hoursEach: number;
  most: number;
  countsJobbers?: boolean;
}

/** The count is sent and saved as hours: `hoursEach` for each item. */
const useCountForm = ({ question, hoursEach, most, countsJobbers, initialValues, version }: FormGiven & Counted) => {
  const [count, setCount] = useState(() => {
    const saved = Math.round(Number(initialValues.nh_specific ?? hoursEach) / hoursEach);
    return clamp(saved || 1, 1, most);
  });
  const duration = count * hoursEach;
  const { data, nbHoursConfig, usualConfig } = useFormSteps({ initialValues, version, duration, countsJobbers });

  const howMany = stepOf(
    t(question),
    <CountStepper value={count} min={1} max={most} onChange={setCount} label={t(question)} />,
  );
  return drawnForm([...howMany, ...nbHoursConfig(), ...usualConfig()], { ...data, nh_specific: duration });
};

export const useLeaksForm = (given: FormGiven) =>
  useCountForm({ ...given, question: 'categories.1011.nhSpecific', hoursEach: 1.5, most: 5, countsJobbers: true });

export const useRadiatorsForm = (given: FormGiven) =>
  useCountForm({ ...given, question: 'categories.1031.nhSpecific', hoursEach: 1, most: 10 });
