import { MultipleRadioSelector } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';

/** A question that is answered with one of several rows. */
export const ListRadioSelector = <T,>(props: ComponentProps<typeof MultipleRadioSelector<T>>) => (
  <MultipleRadioSelector titleColor="body" {...props} />
);
