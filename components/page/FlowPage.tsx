import { H2, KeyboardAvoidingView, NewHeader, PageContainer, spacing } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { goBack } from '../../services/navigation';
import { AnimatedFlowContainer } from './AnimatedFlowContainer';
import { FlowStep, type FlowStepProps } from './FlowStep';
import { usePageTitle } from './usePageTitle';

/** A flow's header above its steps, which make room for the keyboard. */
export const FlowFrame = ({ header, children }: { header: ReactNode; children: ReactNode }) => (
  <PageContainer>
    {header}
    <KeyboardAvoidingView style={styles.steps}>{children}</KeyboardAvoidingView>
  </PageContainer>
);

export interface FlowPageProps extends Pick<FlowStepProps, 'button' | 'children'> {
  title: string;
  percent: number;
  lastPercent: number;
  close: () => void;
}

/** A step that is a screen of its own: the progress, a question, and the button that goes on. */
export const FlowPage = ({ title, percent, lastPercent, close, button, children }: FlowPageProps) => {
  usePageTitle(title);
  return (
    <FlowFrame header={<NewHeader.Flow percent={percent} lastPercent={lastPercent} goBack={goBack} close={close} />}>
      <FlowStep button={button}>
        {/* The question scrolls too: above a keyboard a long one would leave no room for its field. */}
        <H2 role="heading" style={styles.title}>
          {title}
        </H2>
        <AnimatedFlowContainer>{children}</AnimatedFlowContainer>
      </FlowStep>
    </FlowFrame>
  );
};

const styles = StyleSheet.create({
  steps: { flex: 1 },
  title: { marginHorizontal: spacing.m, marginTop: spacing.s, marginBottom: spacing.m },
});
