import {
  ButtonV2,
  FooterButtonContainer,
  Header,
  KeyboardAvoidingView,
  PageContainer,
  spacing,
} from '@tornelo/tornelo-ui';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { goBack } from '../../services/navigation';
import { getKeyboardVerticalOffset } from '../../services/scroll';

interface EditorPageProps {
  header: Pick<ComponentProps<typeof Header>, 'title' | 'icon' | 'onPress'>;
  button: string;
  disabled: boolean;
  save: () => void;
  children: ReactNode;
}

/** A page that changes one answer: leaving it by its arrow changes nothing. */
export const EditorPage = ({ header, button, disabled, save, children }: EditorPageProps) => (
  <PageContainer>
    <Header {...header} goBack={goBack} />
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={getKeyboardVerticalOffset()} style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <FooterButtonContainer>
        <ButtonV2.Large block title={button} disabled={disabled} onPress={save} />
      </FooterButtonContainer>
    </KeyboardAvoidingView>
  </PageContainer>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: spacing.m, gap: spacing.m },
});
