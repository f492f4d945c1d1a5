import { Select, spacing } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { t } from '../../../services/localizer';
import type { FormGiven } from '../../categoryForm';
import { savedNumber } from '../../initialValues';
import { stepOf } from '../../step';
import { drawnForm, useFormSteps } from '../../useFormSteps';

/** From 35 to 195 m² every ten, each taking half an hour more than the one before. */
const surfaces = ['< 35 m²', ...Array.from({ length: 17 }, (_, index) => `${35 + 10 * index} m²`), '> 195 m²'].map(
  (label, index) => ({ label, value: 2.5 + index / 2 }),
);

/** Cleaning before the keys are handed over; the surface is kept as the hours that it takes. */
export const useMoveOutForm = ({ initialValues, version }: FormGiven) => {
  const [hours, setHours] = useState(savedNumber(initialValues.nh_specific));
  const given = { initialValues, version, duration: hours, countsJobbers: true };
  const { data, nbHoursConfig, usualConfig } = useFormSteps(given);

  const surface = stepOf(
    t('request.step1'),
    <Select
      label={t('categories.4001.nhSpecificTitle')}
      options={surfaces}
      value={hours}
      onChange={({ value }) => setHours(value)}
      placeholder="Sélectionnez une surface..."
      dropdownTitle={t('common.choose')}
      containerStyle={{ marginHorizontal: spacing.m }}
    />,
    { canGoToNextStep: Boolean(hours) },
  );
  return drawnForm([...surface, ...nbHoursConfig(), ...usualConfig()], { ...data, nh_specific: hours });
};
