import { close } from '../../../services/navigation';
import type { RouteName } from '../../../services/routes';
import { type Answers, isPro } from './answers';

/** The wizard's steps, in order. Each leads to the next one with a higher percentage that isn't skipped. */
const table = {
  KavoroDirectAddRelationStep0: { percent: 10 },
  KavoroDirectAddRelationStep1: { percent: 10 },
  KavoroDirectAddRelationStep1Bis1: { percent: 10 },
  KavoroDirectAddRelationStep1Bis2: { percent: 10 },
  KavoroDirectAddRelationStep1Bis3: { percent: 10 },
  KavoroDirectAddRelationStep2: { percent: 20 },
  KavoroDirectAddRelationStep3: { percent: 30 },
  KavoroDirectAddRelationStep4: { percent: 40 },
  KavoroDirectAddRelationStep5: { percent: 50 },
  KavoroDirectAddRelationStep6: { percent: 60, isSkipped: isPro },
  KavoroDirectAddRelationStep7: { percent: 70 },
  KavoroDirectAddRelationStep8: { percent: 80 },
  KavoroDirectAddRelationStep9: { percent: 90 },
  KavoroDirectAddRelationStep10: { percent: 100 },
} satisfies { [Name in RouteName]?: Row };

interface Row {
  percent: number;
  isSkipped?: (answers: Answers) => boolean;
}

export type StepName = keyof typeof table;
const steps: Record<StepName, Row> = table;
export const STEP_NAMES = Object.keys(steps) as StepName[];

/** Going back from its success page must not find the button that would create and charge a second relation. */
export const closeWizard = () =>
  close('KavoroDirectInformation', 'KavoroDirectParagraphInfos', ...STEP_NAMES, 'WebView');

export const progressOf = (name: StepName) => {
  const { percent } = steps[name];
  return { percent, lastPercent: Math.max(percent - 10, 10) };
};

export const stepAfter = (name: StepName, answers: Answers) =>
  STEP_NAMES.find((other) => steps[other].percent > steps[name].percent && !steps[other].isSkipped?.(answers));
