import {
  Body16,
  DatePicker,
  type DatePickerHandle,
  DateSelectable,
  OpenerField,
  PhoneInput,
  Select,
  SidewaysRow,
} from '@tornelo/tornelo-ui';
import { type ComponentProps, useRef, useState } from 'react';
import { View } from 'react-native';
import { Box } from '../Box';

const reasons = ['Je ne suis plus disponible', 'J’ai trouvé ailleurs', 'Autre'].map((label, value) => ({
  label,
  value,
}));
const surfaces = Array.from({ length: 30 }, (_, row) => ({ label: `${row + 1}0 m²`, value: row }));

const Choice = ({ value, ...props }: Partial<ComponentProps<typeof Select>>) => {
  const [chosen, choose] = useState(value);
  return (
    <Box>
      <Select options={reasons} {...props} value={chosen} onChange={(option) => choose(option.value)} />
    </Box>
  );
};

const BirthDate = ({ label, ...props }: { label: string; value?: string; isBirthdate?: boolean }) => {
  const picker = useRef<DatePickerHandle>(null);
  const [day, setDay] = useState(props.value);
  return (
    <Box>
      <OpenerField
        label={label}
        value={day && new Date(day).toLocaleDateString('fr', { dateStyle: 'long' })}
        placeholder="Choisir une date"
        icon="calendar"
        onPress={() => picker.current?.open()}
      />
      <DatePicker {...props} ref={picker} value={day} onDateChange={setDay} locale="fr" />
    </Box>
  );
};

const Days = () => {
  const [chosen, choose] = useState(1);
  return (
    <SidewaysRow role={'radiogroup' as 'list'}>
      <Box row>
        <View style={{ flexDirection: 'row' }}>
          {['Aujourd’hui', 'Demain', 'Samedi', 'Dimanche', 'Lundi'].map((title, row) => (
            <DateSelectable
              key={title}
              title={title}
              day={28 + row > 30 ? row - 2 : 28 + row}
              month={row > 2 ? 'Octobre' : 'Septembre'}
              isFirst={row === 0}
              selected={row === chosen}
              haveSeparator={row === 1}
              onPress={() => choose(row)}
            />
          ))}
        </View>
      </Box>
    </SidewaysRow>
  );
};

const Phone = ({ value = '', ...props }: Partial<ComponentProps<typeof PhoneInput>>) => {
  const [phone, setPhone] = useState(value);
  const [country, setCountry] = useState('fr');
  return (
    <Box>
      <PhoneInput
        label="Téléphone"
        modalTitle="Choisissez votre pays"
        {...props}
        value={phone}
        onChangeText={setPhone}
        selectedCountryCode={country}
        handleCountryChange={setCountry}
      />
      <Body16 color="muted">Envoyé : {phone}</Body16>
    </Box>
  );
};

export const pickers = {
  Select: <Choice label="Motif" placeholder="Choisir un motif" dropdownTitle="Pourquoi annulez-vous ?" />,
  'Select, long list': <Choice label="Surface" options={surfaces} value={11} />,
  DatePicker: <BirthDate label="Date de naissance" />,
  'DatePicker, a child': <BirthDate label="Date de naissance de l’enfant" value="2024-02-29" isBirthdate />,
  DateSelectable: <Days />,
  PhoneInput: <Phone error="Numéro incorrect" />,
  'PhoneInput, disabled': <Phone value="+33612345678" disabled />,
};
