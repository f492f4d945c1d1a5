import type { TranslationTable } from './table';

export const fr_BE: TranslationTable = {
  'number.currency.format.delimiter': ' ',
  'number.currency.format.format': '%n %u',
  'number.currency.format.precision': '2',
  'number.currency.format.separator': ',',
  'number.currency.format.unit': '€',
  'number.format.delimiter': ' ',
  'number.format.precision': '2',
  'number.format.separator': ',',
};
