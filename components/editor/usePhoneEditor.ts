import { Localizer } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import * as v from 'valibot';
import { formatPhoneNumber, getCountryCodeFromPhoneNumber, isPhoneValid } from '../../services/account/phoneNumbers';
import type { FlaggedRequest } from '../../store/loading';
import { required, says } from './rules';
import { type EditorOptions, useEditor } from './useEditor';

type Phone = { phone: string };

interface Options<Request extends FlaggedRequest>
  extends Omit<EditorOptions<Phone, Phone, Request>, 'schema' | 'start'> {
  /** The initial number; ignored unless it is in international form. */
  start?: string | null;
}

/** A form of one phone number, saved in its international form. `field` holds the props of `Input.Phone`. */
export const usePhoneEditor = <Request extends FlaggedRequest = never>({ start, ...options }: Options<Request>) => {
  const known = getCountryCodeFromPhoneNumber(start ?? '');
  const [country, setCountry] = useState<string>(known ?? (Localizer.country || 'fr'));

  const phone = v.pipe(
    required('formik.requiredPhone'),
    v.check((typed) => isPhoneValid(typed, country), says('formik.invalidPhoneNumber')),
    v.transform((typed) => formatPhoneNumber(typed, country).formatedPhone ?? typed),
  );
  const form = useEditor({ ...options, schema: v.object({ phone }), start: { phone: (known && start) || '' } });

  return { ...form, field: { ...form.text('phone'), selectedCountryCode: country, handleCountryChange: setCountry } };
};
