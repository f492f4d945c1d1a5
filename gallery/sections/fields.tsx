import { CodeInput, Input, spacing, TextInput } from '@tornelo/tornelo-ui';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';

const box = { paddingHorizontal: spacing.m };

const Text = ({ value = '', ...props }: ComponentProps<typeof Input.Text>) => {
  const [text, setText] = useState(value);
  return <Input.Text {...props} value={text} onChangeText={setText} containerStyle={box} />;
};
const Multiline = (props: ComponentProps<typeof Input.Multiline>) => {
  const [text, setText] = useState('');
  return <Input.Multiline {...props} value={text} onChangeText={setText} containerStyle={box} />;
};
const Password = () => {
  const [text, setText] = useState('Jardin2024');
  return (
    <Input.Password label="Mot de passe" value={text} onChangeText={setText} showPasswordScore containerStyle={box} />
  );
};
const Phone = ({ value = '', country = 'fr' }) => {
  const [phone, setPhone] = useState(value);
  const [code, setCode] = useState(country);
  return (
    <Input.Phone
      label="Numéro de téléphone"
      description={`Envoyé : ${phone}`}
      value={phone}
      onChangeText={setPhone}
      selectedCountryCode={code}
      handleCountryChange={setCode}
      containerStyle={box}
    />
  );
};
const Code = () => {
  const [code, setCode] = useState('20');
  return <CodeInput length={4} value={code} onChangeText={setCode} accessibilityLabel="Code" />;
};
const First = ({ value = '', ...props }: ComponentProps<typeof TextInput>) => {
  const [text, setText] = useState(value);
  return (
    <View style={box}>
      <TextInput {...props} value={text} onChangeText={setText} />
    </View>
  );
};

export const fields = {
  'Input.Text': <Text label="Adresse e-mail" placeholder="prenom@exemple.fr" keyboardType="email-address" />,
  'Input.Text, clear button and description': (
    <Text label="Titre" value="Tondre la pelouse et tailler les haies du jardin" canClearText description="80 signes" />
  ),
  'Input.Text, error once it is left': <Text label="Prénom" error="Ce champ est obligatoire" />,
  'Input.Text, mask': <Text label="Date de validité" placeholder="12/23" mask="**/**" keyboardType="numeric" />,
  'Input.Text, card number': <Text label="Numéro de carte" mask="**** **** **** **** ***" keyboardType="numeric" />,
  'Input.Text, not editable': (
    <Text label="Ville" value="75001 Paris" editable={false} icon="dropdown" pointerEvents="none" />
  ),
  'Input.Text, read only': <Text label="Référence" value="KV-2024-118" readOnly />,
  'Input.Multiline': <Multiline label="Description" placeholder="Aa..." />,
  'Input.Multiline, growing with its text': (
    <Multiline label="Précisions" placeholder="Aa..." override={{ Input: { height: 'auto' } }} />
  ),
  'Input.Password': <Password />,
  'Input.Phone': <Phone />,
  'Input.Phone, a Belgian number': <Phone value="+32470123456" country="BE" />,
  CodeInput: <Code />,
  TextInput: <First label="Nom" placeholder="Dupont" error="Ce champ est obligatoire" icon="user" />,
  'TextInput, password': <First label="Mot de passe" secureTextEntry showPasswordScore value="jardin" />,
  'TextInput, disabled': <First label="Nom" value="Dupont" disabled />,
  'TextInput, multiline': <First label="Message" multiline />,
};
