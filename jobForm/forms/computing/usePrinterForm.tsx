import { useState } from 'react';
import { t } from '../../../services/localizer';
import type { FormGiven } from '../../categoryForm';
import { ListRadioSelector } from '../../fields/choices/ListRadioSelector';
import { stepOf } from '../../steps/step';
import { drawnForm, useFormSteps } from '../../steps/useFormSteps';

const connections = () => [
  { value: 'local', label: t('categories.6010.options[0]'), subtitle: t('categories.6010.options[0]Subtitle') },
  { value: 'network', label: t('categories.6010.options[1]'), subtitle: t('categories.6010.options[1]Subtitle') },
];

export const usePrinterForm = ({ initialValues, version }: FormGiven) => {
  const [connection, setConnection] = useState(initialValues.nh_specific ?? null);
  const given = { initialValues, version, duration: 2, countsJobbers: true };
  const { data, nbHoursConfig, usualConfig } = useFormSteps(given);

  const need = stepOf(
    t('request.step1'),
    <ListRadioSelector
      title={t('categories.6010.nhSpecific')}
      values={connections()}
      value={connection}
      onChange={setConnection}
    />,
    { canGoToNextStep: Boolean(connection) },
  );
  return drawnForm([...need, ...nbHoursConfig(), ...usualConfig()], { ...data, nh_specific: connection });
};
