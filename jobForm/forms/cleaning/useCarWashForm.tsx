import { spacing } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { View } from 'react-native';
import { t } from '../../../services/localizer';
import type { FormGiven } from '../../categoryForm';
import { MultipleButtonSelector } from '../../fields/choices/MultipleButtonSelector';
import { savedNumber } from '../../initialValues';
import { howOften, useQuestion } from '../../steps/question';
import { stepOf } from '../../steps/step';
import { drawnForm, useFormSteps } from '../../steps/useFormSteps';

/** A car's value is the hours that it takes. */
const cars = () => [
  { value: 1.5, label: t('categories.4008.options[0]') },
  { value: 2, label: t('categories.4008.options[1]') },
  { value: 2.5, label: t('categories.4008.options[2]') },
];

export const useCarWashForm = ({ initialValues, version }: FormGiven) => {
  const [hours, setHours] = useState(savedNumber(initialValues.nh_specific));
  const frequency = useQuestion(howOften(), initialValues);
  const given = { initialValues, version, duration: hours, countsJobbers: true };
  const { data, nbHoursConfig, usualConfig } = useFormSteps(given);

  const need = stepOf(
    t('request.step1'),
    <View style={{ gap: spacing.ml }}>
      <MultipleButtonSelector
        title={t('categories.4008.nhSpecificTitle')}
        values={cars()}
        value={hours}
        onChange={setHours}
        scrollable
      />
      {frequency.element}
    </View>,
    { canGoToNextStep: Boolean(hours) && frequency.isAnswered },
  );
  return drawnForm([...need, ...nbHoursConfig(), ...usualConfig()], { ...data, nh_specific: hours, ...frequency.data });
};
