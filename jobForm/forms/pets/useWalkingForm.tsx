import { useState } from 'react';
import { t } from '../../../services/localizer';
import type { FormGiven } from '../../categoryForm';
import { MultipleButtonSelector } from '../../fields/choices/MultipleButtonSelector';
import { savedNumber } from '../../initialValues';
import { stepOf } from '../../steps/step';
import { drawnForm, useFormSteps } from '../../steps/useFormSteps';
import { timesADay } from './timesADay';
import { usePeriod } from './usePeriod';

const HOURS_OF_A_WALK = 0.5;

export const useWalkingForm = ({ initialValues, version }: FormGiven) => {
  const [walks, setWalks] = useState(savedNumber(initialValues.nh_specific));
  const { period, days, periodConfig } = usePeriod({ initialValues });
  const { data, nbHoursConfig, closingConfig } = useFormSteps({
    initialValues,
    version,
    duration: walks === null || days === null ? null : walks * days * HOURS_OF_A_WALK,
    countsJobbers: true,
    time: period,
  });

  const need = stepOf(
    t('request.step1'),
    <MultipleButtonSelector
      title={t('categories.5008.nhSpecific')}
      values={timesADay}
      value={walks}
      onChange={setWalks}
    />,
    { canGoToNextStep: Boolean(walks) },
  );
  return drawnForm([...need, ...periodConfig(), ...nbHoursConfig(), ...closingConfig()], {
    ...data,
    nh_specific: walks,
  });
};
