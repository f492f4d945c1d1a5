import { Input } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';
import { EMAIL } from '../../services/account/emailAddress';
import { t } from '../../services/localizer';

const faultOf = (email: string) =>
  !email ? t('formik.requiredEmail') : EMAIL.test(email) ? undefined : t('formik.badEmail');

/** Where the customer types the account's address. */
export const EmailField = (field: ComponentProps<typeof Input.Text> & { value: string }) => (
  <Input.Text
    label={t('common.email')}
    placeholder={t('sample.email')}
    error={faultOf(field.value)}
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="username"
    textContentType="username"
    returnKeyType="next"
    {...field}
  />
);
