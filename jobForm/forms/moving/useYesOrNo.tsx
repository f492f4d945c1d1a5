import { type ReactNode, useState } from 'react';
import { t } from '../../../services/localizer';
import { MultipleButtonSelector } from '../../fields/MultipleButtonSelector';
import { stepOf } from '../../step';
import { savedNumbers } from './savedNumbers';

/** A question with a step of its own. The marketplace takes 1 for yes. */
export const useYesOrNo = (saved: unknown) => {
  const [answer, setAnswer] = useState(() => savedNumbers([saved], 1)[0] ?? null);
  const options = [
    { value: 0, label: t('common.no') },
    { value: 1, label: t('common.yes') },
  ];

  const yesOrNoConfig = (title: string, BottomComponent?: ReactNode) =>
    stepOf(
      title,
      <>
        <MultipleButtonSelector values={options} value={answer} onChange={setAnswer} />
        {BottomComponent}
      </>,
      { canGoToNextStep: answer !== null },
    );

  return { answer, yesOrNoConfig };
};
