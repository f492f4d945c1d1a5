import { SelectableBlock } from '@tornelo/tornelo-ui';

/** A question that is answered with one of a few buttons in a row. */
export const MultipleButtonSelector = SelectableBlock.Horizontal;
