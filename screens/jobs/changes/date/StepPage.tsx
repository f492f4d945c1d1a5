import { ButtonV2, FooterButtonContainer, KeyboardScrollView, PageContainer, spacing } from '@tornelo/tornelo-ui';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

interface StepPageProps {
  button: ComponentProps<typeof ButtonV2.Large>;
  children: ReactNode;
}

/** What stands under the header of a date's screens: the content, and a button that stays in view. */
export const StepPage = ({ button, children }: StepPageProps) => (
  <PageContainer>
    <KeyboardScrollView contentContainerStyle={styles.content}>{children}</KeyboardScrollView>
    <FooterButtonContainer>
      <ButtonV2.Large block {...button} />
    </FooterButtonContainer>
  </PageContainer>
);

const styles = StyleSheet.create({ content: { gap: spacing.m, paddingTop: spacing.m } });
