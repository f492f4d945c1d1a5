import { useState } from 'react';
import { t } from '../../../services/localizer';
import type { FormGiven } from '../../categoryForm';
import { MultipleButtonSelector } from '../../fields/choices/MultipleButtonSelector';
import { savedNumber } from '../../initialValues';
import { stepOf } from '../../steps/step';
import { drawnForm, useFormSteps } from '../../steps/useFormSteps';

const lengths = () =>
  Array.from({ length: 8 }, (_, index) => ({
    value: index + 1,
    label: t('categories.nbHours', { count: index + 1 }),
  }));

/** The chosen length is what is booked: no step shows the hours again. */
export const useCourseForm = ({ initialValues, version }: FormGiven) => {
  const [hours, setHours] = useState(savedNumber(initialValues.nh_specific));
  const given = { initialValues, version, duration: hours, countsJobbers: true };
  const { data, usualConfig } = useFormSteps(given);

  const need = stepOf(
    t('request.step1'),
    <MultipleButtonSelector
      title={t('categories.6011.nhSpecific')}
      values={lengths()}
      value={hours}
      onChange={setHours}
      scrollable
    />,
    { canGoToNextStep: Boolean(hours) },
  );
  return drawnForm([...need, ...usualConfig()], {
    ...data,
    nb_hours: data.nb_hours_calculated,
    nh_specific: hours,
  });
};
