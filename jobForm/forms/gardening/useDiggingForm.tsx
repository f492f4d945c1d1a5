import { useState } from 'react';
import type { FormGiven } from '../../categoryForm';
import { MultipleButtonSelector } from '../../fields/choices/MultipleButtonSelector';
import { savedNumber } from '../../initialValues';
import { BY_SURFACE, hourPacks } from '../../rows/families';
import { useRowForm } from '../../rows/useRowForm';
import { noOrYes } from '../../steps/question';
import { stepOf } from '../../steps/step';

const surfaces = {
  version: 1.1,
  popular: 1,
  titles: BY_SURFACE,
  examples: ["Surface d'environ 10 m²", "Surface d'environ 30 m²", "Surface d'environ 50 m² ou plus"],
} satisfies Partial<Parameters<typeof hourPacks>[0]>;

const byHand = hourPacks({ ...surfaces, hours: [1.5, 3, 4.5] });
const withTiller = hourPacks({ ...surfaces, hours: [1, 2, 3] });

/** With a tiller the work takes fewer hours. */
export const useDiggingForm = ({ initialValues }: FormGiven) => {
  const [hasTiller, setHasTiller] = useState(savedNumber(initialValues.nh_specific));
  const [saved, setSaved] = useState(initialValues);
  const form = hasTiller === 1 ? withTiller : byHand;
  const { config, data, forceNbHours } = useRowForm({ form, initialValues: saved });

  const answer = (value: number) => {
    // From now on the hours follow the answer, not the earlier request.
    setSaved({ ...saved, nb_hours: undefined });
    setHasTiller(value);
    forceNbHours((value === 1 ? withTiller : byHand).duration);
  };
  const tiller = stepOf(
    'Avez-vous un motoculteur ?',
    <MultipleButtonSelector values={noOrYes(0, 1)} value={hasTiller} onChange={answer} />,
    { canGoToNextStep: hasTiller !== null },
  );
  return { config: [...tiller, ...config], data: { ...data, nh_specific: hasTiller } };
};
