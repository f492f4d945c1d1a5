import { colors, Flow, type FormStep, H3, List, Radio, radius, spacing } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '../../../i18n';
import { t } from '../../../services/localizer';

export interface JobSurveyAnswers {
  punctuality?: 'good' | 'bad';
  interpersonal?: 'good' | 'average' | 'bad';
}
type Subject = keyof JobSurveyAnswers;

interface Question<Answer> {
  title: TextKey;
  options: [answer: Answer, title: TextKey, subtitle: TextKey][];
}

const QUESTIONS: { [Name in Subject]: Question<JobSurveyAnswers[Name]> } = {
  punctuality: {
    title: 'jobSurveyFlow.step1.pageTitle',
    options: [
      ['good', 'jobSurveyFlow.step1.title1', 'jobSurveyFlow.step1.subtitle1'],
      ['bad', 'jobSurveyFlow.step1.title3', 'jobSurveyFlow.step1.subtitle2'],
    ],
  },
  interpersonal: {
    title: 'jobSurveyFlow.step2.pageTitle',
    options: [
      ['good', 'jobSurveyFlow.step2.title1', 'jobSurveyFlow.step2.subtitle1'],
      ['average', 'jobSurveyFlow.step2.title2', 'jobSurveyFlow.step2.subtitle2'],
      ['bad', 'jobSurveyFlow.step2.title3', 'jobSurveyFlow.step2.subtitle3'],
    ],
  },
};

interface JobSurveyFlowProps {
  isSending: boolean;
  onSend: (answers: JobSurveyAnswers) => void;
  onClose: () => void;
}

/** The survey's two questions. */
export const JobSurveyFlowScreen = ({ isSending, onSend, onClose }: JobSurveyFlowProps) => {
  const [answers, setAnswers] = useState<JobSurveyAnswers>({});

  const step = (subject: Subject, Button: FormStep['Button']): FormStep => ({
    Button,
    canGoToNextStep: !!answers[subject],
    View: () => (
      <Options
        question={QUESTIONS[subject]}
        chosen={answers[subject]}
        onChoose={(answer) => setAnswers({ ...answers, [subject]: answer })}
      />
    ),
  });

  return (
    <Flow.Common
      config={[
        step('punctuality', { Title: t('common.next') }),
        step('interpersonal', { Title: t('common.terminated2'), loading: isSending }),
      ]}
      onFinished={() => onSend(answers)}
      onClosed={onClose}
    />
  );
};

type Answer = JobSurveyAnswers[Subject];

interface OptionsProps {
  question: Question<Answer>;
  chosen: Answer;
  onChoose: (answer: Answer) => void;
}

const Options = ({ question, chosen, onChoose }: OptionsProps) => (
  <View style={styles.question}>
    <H3 role="heading">{t(question.title)}</H3>
    <View role="radiogroup" aria-label={t(question.title)}>
      {question.options.map(([answer, title, subtitle]) => (
        <List.Large
          key={answer}
          role="radio"
          aria-checked={answer === chosen}
          title={t(title)}
          subtitle={t(subtitle)}
          chevron={false}
          RightComponent={<Radio selected={answer === chosen} />}
          override={{ Title: { fontWeight: 'medium' } }}
          containerStyle={[styles.option, answer === chosen && styles.chosen]}
          onPress={() => onChoose(answer)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  question: { gap: spacing.s, padding: spacing.m, paddingTop: spacing.s },
  option: {
    marginTop: spacing.sm,
    borderWidth: 2,
    borderColor: colors.gray50,
    borderRadius: radius.large,
    backgroundColor: colors.gray50,
  },
  chosen: { borderColor: colors.primary500 },
});
