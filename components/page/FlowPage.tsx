import {
  ButtonV2,
  DoubleTapShield,
  FooterButtonContainer,
  H2,
  KeyboardAvoidingView,
  NewHeader,
  PageContainer,
  paddingIphoneX,
  spacing,
} from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '../../services/localizer';
import { goBack } from '../../services/navigation';
import { AnimatedFlowContainer } from './AnimatedFlowContainer';
import { usePageTitle } from './usePageTitle';

export interface FlowPageProps {
  title: string;
  percent: number;
  lastPercent: number;
  close: () => void;
  /** Stays in view under the content; "Continuer" unless it has a title. */
  button?: { title?: string; disabled?: boolean; loading?: boolean; onPress: () => void };
  children: ReactNode;
}

/** A step of a flow: the progress, a question, and the button that goes on. */
export const FlowPage = ({ title, percent, lastPercent, close, button, children }: FlowPageProps) => {
  usePageTitle(title);
  return (
    <PageContainer>
      <NewHeader.Flow percent={percent} lastPercent={lastPercent} goBack={goBack} close={close} />
      <KeyboardAvoidingView style={styles.page}>
        {/* The question scrolls too: above a keyboard a long one would leave no room for its field. */}
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, !button && styles.last]}
        >
          <H2 role="heading" style={styles.title}>
            {title}
          </H2>
          <AnimatedFlowContainer>{children}</AnimatedFlowContainer>
        </ScrollView>
        {button && (
          <FooterButtonContainer>
            <ButtonV2.Large block title={t('common.continue')} {...button} />
          </FooterButtonContainer>
        )}
      </KeyboardAvoidingView>
      <DoubleTapShield />
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: spacing.m },
  last: { paddingBottom: paddingIphoneX(spacing.m) },
  title: { marginHorizontal: spacing.m, marginTop: spacing.s, marginBottom: spacing.m },
});
