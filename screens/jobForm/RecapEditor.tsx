import { spacing } from '@tornelo/tornelo-ui';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useHandBack } from '../../components/page/useHandBack';
import { EditorPage } from './EditorPage';

interface Field {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  error?: string;
  autoFocus: true;
}

interface RecapEditorProps {
  title: string;
  button: string;
  start?: string;
  errorOf: (value: string) => string | undefined;
  updateValue?: (value: string) => void;
  children: (field: Field) => ReactNode;
}

/** Changes one text of a request. The first fault is told after it was made, not before. */
export const RecapEditor = ({ title, button, start = '', errorOf, updateValue, children }: RecapEditorProps) => {
  const [value, setValue] = useState(start);
  const [isChecked, setChecked] = useState(false);
  const handBack = useHandBack(updateValue);
  const error = errorOf(value);

  const change = (text: string) => {
    setValue(text);
    setChecked(true);
  };
  const save = () => {
    if (error) setChecked(true);
    else handBack(value);
  };

  return (
    <EditorPage header={{ title }} button={button} disabled={isChecked && Boolean(error)} save={save}>
      <View style={{ paddingHorizontal: spacing.m }}>
        {children({ label: title, value, onChangeText: change, error, autoFocus: true })}
      </View>
    </EditorPage>
  );
};
