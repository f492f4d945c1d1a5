import { type FormStep, H3, spacing } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { t } from '../../services/localizer';

export interface JobFormStep extends FormStep {
  /** The step is skipped. */
  disabled?: boolean;
  /** Replaces the step's own heading. */
  Title?: string;
  /** A file is on its way: the customer may go on, but not send the request without it. */
  isUploading?: boolean;
}

/** Each of its keys replaces the step's own. */
export type Override = Partial<JobFormStep>;

/** Returns a step as a list of one, with the form's overrides applied. */
export const stepOf = (
  heading: string,
  content: ReactNode,
  step?: Partial<JobFormStep>,
  override?: Override,
): JobFormStep[] => [
  {
    // biome-ignore lint/correctness/noComponentHookFactories: called as a function, it has no state to lose.
    View: () => (
      <>
        <H3 role="heading" style={{ paddingHorizontal: spacing.m }}>
          {override?.Title ?? heading}
        </H3>
        <View style={{ gap: spacing.m, marginTop: spacing.m }}>{content}</View>
      </>
    ),
    Button: { Title: t('common.next') },
    canGoToNextStep: true,
    ...step,
    ...override,
  },
];
