import { spacing } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { View } from 'react-native';
import { t } from '../../../services/localizer';
import type { FormGiven } from '../../categoryForm';
import { ListCheckboxSelector } from '../../fields/choices/ListCheckboxSelector';
import { ListRadioSelector } from '../../fields/choices/ListRadioSelector';
import { stepOf } from '../../steps/step';
import { drawnForm, useFormSteps } from '../../steps/useFormSteps';

const KIND_HOURS: Record<string, number> = { more_hdd_space: 2, remove_spywares: 4, full_checkup: 6 };
const EXTRA_HOURS: Record<string, number> = { sw_update: 1, backup: 2 };

const kinds = () => [
  {
    value: 'more_hdd_space',
    label: t('categories.6012.options[0]'),
    subtitle: t('categories.6012.options[0]Subtitle'),
  },
  {
    value: 'remove_spywares',
    label: t('categories.6012.options[1]'),
    subtitle: t('categories.6012.options[1]Subtitle'),
  },
  { value: 'full_checkup', label: t('categories.6012.options[2]'), subtitle: t('categories.6012.options[2]Subtitle') },
];
const extras = () => [
  { value: 'sw_update', label: t('categories.6012.options[3]') },
  { value: 'backup', label: t('categories.6012.options[4]') },
];

interface SavedOption {
  option?: string | string[];
  option2?: string;
}

/** The saved extras: one record in a draft, a list of records in an earlier job. */
const extrasOf = (saved: unknown) =>
  [saved as SavedOption | SavedOption[] | null | undefined]
    .flat()
    .flatMap((entry) => [entry?.option, entry?.option2])
    .flat()
    .filter((extra): extra is string => Boolean(extra));

const sumOf = (hours: Record<string, number>, chosen: string[]) =>
  chosen.reduce((sum, one) => sum + (hours[one] ?? 0), 0);

/** Computer clean-up: the hours follow from the kind of cleaning and its extras. */
export const useCleanUpForm = ({ initialValues, version }: FormGiven) => {
  const [kind, setKind] = useState(initialValues.nh_specific ?? null);
  const [option, setOption] = useState(() => extrasOf(initialValues.options));
  const { data, nbHoursConfig, usualConfig } = useFormSteps({
    initialValues,
    version,
    duration: kind === null ? null : sumOf(KIND_HOURS, [String(kind)]) + sumOf(EXTRA_HOURS, option),
    countsJobbers: true,
  });

  const toggle = (extra: string) =>
    setOption(option.includes(extra) ? option.filter((one) => one !== extra) : [...option, extra]);
  const need = stepOf(
    t('request.step1'),
    <View style={{ gap: spacing.ml }}>
      <ListRadioSelector title={t('categories.6012.nhSpecific')} values={kinds()} value={kind} onChange={setKind} />
      <ListCheckboxSelector
        title={t('categories.6012.nhSpecific4')}
        values={extras()}
        value={option}
        onChange={toggle}
      />
    </View>,
    { canGoToNextStep: Boolean(kind) },
  );
  return drawnForm([...need, ...nbHoursConfig(), ...usualConfig()], {
    ...data,
    nh_specific: kind,
    options: { option },
  });
};
