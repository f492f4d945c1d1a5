import { latePhone } from './latePhone';
import type { PhoneInputProps } from './phoneFields';
import { TextInput } from './TextInput';

/** The first-generation phone field, with the country and its calling code at its start. */
export const PhoneInput = latePhone<PhoneInputProps>(
  (fields) => fields.PhoneInput,
  ({ selectedCountryCode, handleCountryChange, modalTitle, ...props }) => (
    <TextInput {...props} keyboardType="phone-pad" />
  ),
);
