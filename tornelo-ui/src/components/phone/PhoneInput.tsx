import { TextInput } from '../fields/TextInput';
import { latePhone } from './latePhone';
import type { PhoneInputProps } from './phoneFields';

/** The first-generation phone field, with the country and its calling code at its start. */
export const PhoneInput = latePhone<PhoneInputProps>(
  (fields) => fields.PhoneInput,
  ({ selectedCountryCode, handleCountryChange, modalTitle, ...props }) => (
    <TextInput {...props} keyboardType="phone-pad" />
  ),
);
