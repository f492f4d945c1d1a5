import { MultipleCheckboxSelector } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';
import { t } from '../../../services/localizer';

type ListCheckboxSelectorProps<T> = Omit<ComponentProps<typeof MultipleCheckboxSelector<T>>, 'nbSelectedLabel'>;

/** A question that is answered with any of several rows; `nbSelectedValues` says beside it how many are ticked. */
export const ListCheckboxSelector = <T,>({ nbSelectedValues = 0, ...props }: ListCheckboxSelectorProps<T>) => (
  <MultipleCheckboxSelector
    titleColor="body"
    {...props}
    nbSelectedValues={nbSelectedValues}
    nbSelectedLabel={t('listCheckboxSelector.selected', { count: nbSelectedValues })}
  />
);
