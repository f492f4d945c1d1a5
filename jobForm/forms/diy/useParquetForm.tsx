import { Select, spacing } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { t } from '../../../services/localizer';
import type { FormGiven } from '../../categoryForm';
import { savedNumber } from '../../initialValues';
import { stepOf } from '../../step';
import { drawnForm, useFormSteps } from '../../useFormSteps';

const METRES_PER_HOUR = 3;
const surfaces = Array.from({ length: 20 }, (_, index) => ({
  value: index + 1,
  label: `${(index + 1) * METRES_PER_HOUR} m²`,
}));

/** The surface is kept as the hours that it takes. */
export const useParquetForm = ({ initialValues, version }: FormGiven) => {
  const [hours, setHours] = useState(savedNumber(initialValues.nh_specific));
  const { data, nbHoursConfig, nbJobbersConfig, usualConfig } = useFormSteps({
    initialValues,
    version,
    duration: hours,
  });

  const surface = stepOf(
    'Quelle est la surface à poser ?',
    <Select
      options={surfaces}
      value={hours}
      onChange={({ value }) => setHours(value)}
      placeholder="Sélectionnez une surface..."
      dropdownTitle={t('common.choose')}
      containerStyle={{ marginHorizontal: spacing.m }}
    />,
    { canGoToNextStep: Boolean(hours) },
  );
  return drawnForm([...surface, ...nbHoursConfig(), ...nbJobbersConfig(), ...usualConfig()], {
    ...data,
    nh_specific: hours,
  });
};
