import type { TranslationTable } from './table';

export const fr_LU: TranslationTable = {};
