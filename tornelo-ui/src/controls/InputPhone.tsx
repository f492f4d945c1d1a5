import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { BottomModalHandle } from '../pages/BottomModal';
import { CountryButton, CountrySheet } from './CountrySheet';
import { InputCommon, type InputProps } from './InputCommon';
import { examplePhone, formatPhone, readPhone, showPhone } from './phoneNumber';

export interface InputPhoneProps extends InputProps {
  selectedCountryCode: string;
  handleCountryChange: (country: string) => void;
}

/** Shows the number as the country writes it and hands it out in its international form. */
export const InputPhone = ({
  selectedCountryCode,
  handleCountryChange,
  value,
  onChangeText,
  ...field
}: InputPhoneProps) => {
  const country = selectedCountryCode.toUpperCase();
  const [text, setText] = useState(() => showPhone(value, country));
  const sheet = useRef<BottomModalHandle>(null);

  const change = (typed: string, from = country) => {
    setText(typed);
    onChangeText?.(readPhone(typed, from));
  };
  const changeCountry = (next: string) => {
    handleCountryChange(next);
    change(formatPhone(text, next), next);
    sheet.current?.close();
  };
  const choose = () => {
    Keyboard.dismiss();
    sheet.current?.open();
  };

  return (
    <>
      <InputCommon
        {...field}
        value={text}
        format={(typed) => formatPhone(typed, country, text)}
        onChangeText={change}
        placeholder={examplePhone(country)}
        keyboardType="phone-pad"
        startButton={<CountryButton country={country} onPress={choose} disabled={field.editable === false} />}
      />
      <CountrySheet ref={sheet} country={country} onChange={changeCountry} />
    </>
  );
};
