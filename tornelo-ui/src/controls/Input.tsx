import { lazy, Suspense, useState } from 'react';
import { normalize } from '../theme/screen';
import { spacing } from '../theme/theme';
import { InputCommon, type InputProps } from './InputCommon';
import type { InputPhoneProps } from './InputPhone';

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

/** Takes the number as it is typed: for a browser that can't load the numbering plans. */
const PlainPhone = ({ selectedCountryCode, handleCountryChange, ...props }: InputPhoneProps) => (
  <Text {...props} keyboardType="phone-pad" />
);

// The numbering plans and flags weigh more than all other fields together: they come with the first phone field.
const InputPhone = lazy(() =>
  import('./InputPhone').then(
    (module) => ({ default: module.InputPhone }),
    () => ({ default: PlainPhone }),
  ),
);

const Phone = (props: InputPhoneProps) => (
  <Suspense fallback={<PlainPhone {...props} value="" autoFocus={false} editable={false} />}>
    <InputPhone {...props} />
  </Suspense>
);

/** The text fields of the second generation. */
export const Input = { Text, Multiline, Password, Phone };
