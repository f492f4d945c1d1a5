import type { TranslationTable } from './table';

export const fr_CH: TranslationTable = {
  'number.currency.format.delimiter': "'",
  'number.currency.format.format': '%n %u',
  'number.currency.format.precision': '2',
  'number.currency.format.separator': '.',
  'number.currency.format.unit': 'CHF',
  'number.format.delimiter': "'",
  'number.format.precision': '2',
  'number.format.separator': '.',
};
