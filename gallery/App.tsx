import {
  ActionSheetHost,
  Caption,
  caveatBold,
  cerebriBold,
  cerebriMedium,
  cerebriRegular,
  cerebriSemiBold,
  colors,
  DialogHost,
  H3,
  iconic,
  spacing,
} from '@tornelo/tornelo-ui';
import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { loadI18n } from '../services/localizer';
import { sections } from './sections';

const fonts = {
  'cerebri-bold': cerebriBold,
  'cerebri-semibold': cerebriSemiBold,
  'cerebri-medium': cerebriMedium,
  'cerebri-regular': cerebriRegular,
  'caveat-bold': caveatBold,
  iconic,
};

const asked = () => new URLSearchParams(globalThis.location?.search).get('section');

/** Every control of the kit in every kind and size; `?section=Buttons` shows one section. */
export const App = () => {
  const [fontsReady] = useFonts(fonts);
  const [textsReady, setTextsReady] = useState(false);
  const ready = fontsReady && textsReady;
  useEffect(() => {
    loadI18n().then(() => setTextsReady(true));
  }, []);
  useEffect(() => {
    if (ready) document.getElementById('launch')?.remove();
  }, [ready]);
  if (!ready) return null;
  return (
    <ScrollView style={{ backgroundColor: colors.white }} contentContainerStyle={{ paddingVertical: spacing.ml }}>
      {Object.entries(sections)
        .filter(([title]) => !asked() || title === asked())
        .map(([title, examples]) => (
          <View key={title} style={{ marginBottom: spacing.xl }}>
            <H3 style={{ paddingHorizontal: spacing.m }}>{title}</H3>
            {Object.entries(examples).map(([name, example]) => (
              <View key={name} style={{ marginTop: spacing.ml }}>
                <Caption color="muted" style={{ marginHorizontal: spacing.m, marginBottom: spacing.s }}>
                  {name}
                </Caption>
                {example}
              </View>
            ))}
          </View>
        ))}
      <ActionSheetHost />
      <DialogHost />
    </ScrollView>
  );
};
