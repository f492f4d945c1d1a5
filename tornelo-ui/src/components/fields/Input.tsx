import { useState } from 'react';
import { normalize } from '../../theme/screen';
import { spacing } from '../../theme/theme';
import { InputChat } from '../chat/InputChat';
import { latePhone } from '../phone/latePhone';
import type { InputPhoneProps } from '../phone/phoneFields';
import { InputCommon, type InputProps } from './InputCommon';

const Text = (props: InputProps) => (
  <InputCommon {...props} override={{ Input: { ...props.override?.Input, textAlignVertical: 'center' } }} />
);

const Multiline = (props: InputProps) => {
  const height = props.override?.Input?.height ?? normalize(124);
  return (
    <InputCommon
      {...props}
      multiline
      override={{ Input: { height, paddingVertical: spacing.m, textAlignVertical: 'top' } }}
    />
  );
};

const Password = (props: InputProps) => {
  const [hidden, setHidden] = useState(true);
  return (
    <Text
      {...props}
      secureTextEntry={hidden}
      icon={hidden ? 'eye' : 'eye-slashed'}
      onIconPress={() => setHidden(!hidden)}
      autoCapitalize="none"
    />
  );
};

const Phone = latePhone<InputPhoneProps>(
  (fields) => fields.InputPhone,
  ({ selectedCountryCode, handleCountryChange, ...props }) => <Text {...props} keyboardType="phone-pad" />,
);

/** The text fields of the second generation. */
export const Input = { Text, Multiline, Password, Phone, Chat: InputChat };
