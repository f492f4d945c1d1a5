import { Localizer, SelectableBlock, spacing } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { View } from 'react-native';
import { checkIfExist } from '../../../services/checkIfExist';
import { t } from '../../../services/localizer';
import type { FormGiven } from '../../categoryForm';
import { howOften, useQuestion } from '../../steps/question';
import { stepOf } from '../../steps/step';
import { drawnForm, useFormSteps } from '../../steps/useFormSteps';

const HIGH_SCHOOL = 1;
/** In these countries high school is part of secondary school. */
const WITHOUT_HIGH_SCHOOL = ['nl', 'lu'];

const levels = () =>
  [
    { value: 0, label: t('professorDegree.university.name') },
    { value: HIGH_SCHOOL, label: t('professorDegree.high_school.name') },
    { value: 2, label: t('professorDegree.secondary.name') },
    { value: 3, label: t('professorDegree.primary.name') },
  ].filter(({ value }) => value !== HIGH_SCHOOL || !WITHOUT_HIGH_SCHOOL.includes(Localizer.country));

const places = () => [
  { value: 0, label: t('common.home') },
  { value: 1, label: t('common.online') },
];

/** One form for all subjects: the level tells how long a lesson is. */
export const useTutoringForm = ({ initialValues, version }: FormGiven) => {
  const [level, setLevel] = useState(initialValues.nh_specific ?? null);
  const [place, setPlace] = useState(initialValues.nh_specific3 ?? null);
  const frequency = useQuestion(howOften(), initialValues);
  const { data, nbHoursConfig, usualConfig } = useFormSteps({
    initialValues,
    version,
    duration: level !== null && Number(level) <= HIGH_SCHOOL ? 1.5 : 1,
    countsJobbers: true,
  });

  const need = stepOf(
    t('request.step1'),
    <View style={{ gap: spacing.ml }}>
      <SelectableBlock.Vertical
        title={t('categories.29.nhSpecific')}
        values={levels()}
        value={level}
        onChange={setLevel}
      />
      <SelectableBlock.Horizontal
        title={t('categories.29.nhSpecific3')}
        values={places()}
        value={place}
        onChange={setPlace}
      />
      {frequency.element}
    </View>,
    { canGoToNextStep: checkIfExist(level) && checkIfExist(place) && frequency.isAnswered },
  );
  return drawnForm([...need, ...nbHoursConfig(), ...usualConfig()], {
    ...data,
    nh_specific: level,
    nh_specific3: place,
    ...frequency.data,
  });
};
