import { spacing, Tag } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { codeText, t } from '../../services/localizer';

export interface Language {
  language: string;
  native: boolean;
}

/** Codes that this version of the app has no text for are left out. */
const listed = (names: string[]) => names.filter(Boolean).join(', ');

export const formatStuffs = (stuffs: string[]) => listed(stuffs.map((key) => codeText(`stuffs.${key}.name`)));

export const formatLanguages = (languages: Language[]) =>
  listed(
    languages.map(({ language, native }) => {
      const name = codeText(`languages.${language}.name`);
      return name && native ? `${name} (${t('common.motherLanguage')})` : name;
    }),
  );

export const formatExperience = (experience?: string | null) => codeText(`experiences.${experience}.nameLong`);

/** What a jobber promises every customer. */
export const Commitments = ({ commitments }: { commitments: string[] }) => (
  <View style={styles.tags}>
    {commitments.map((key) => {
      const title = codeText(`commitments.${key}.name`);
      return title ? <Tag.Small key={key} type="muted" title={title} /> : null;
    })}
  </View>
);

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s } });
