import { Input, Localizer } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { t } from '../../services/localizer';
import { formatPhoneNumber, getCountryCodeFromPhoneNumber, isPhoneValid } from '../../services/phoneNumbers';
import type { ScreenProps } from '../../services/routeParams';
import { RecapEditor } from './RecapEditor';

export const EditRecapPhoneNumberScreen = ({ route: { params } }: ScreenProps<'EditRecapPhoneNumber'>) => {
  const known = getCountryCodeFromPhoneNumber(params?.phoneNumber ?? '');
  const [country, setCountry] = useState(known ?? (Localizer.country || 'fr'));

  const errorOf = (phone: string) => {
    if (!phone) return t('formik.requiredPhone');
    return isPhoneValid(phone, country) ? undefined : t('formik.invalidPhoneNumber');
  };
  return (
    <RecapEditor
      title={t('common.phoneNumber')}
      button={t('common.save')}
      start={known && params?.phoneNumber}
      errorOf={errorOf}
      updateValue={(phone) => params?.updateValue?.(formatPhoneNumber(phone, country).formatedPhone ?? phone)}
    >
      {(field) => <Input.Phone {...field} selectedCountryCode={country} handleCountryChange={setCountry} />}
    </RecapEditor>
  );
};
