import type { fr } from './fr';

export type Plural = { readonly zero: string; readonly one: string; readonly other: string };

export type TextKey = keyof typeof fr;

/** Any part of the master table: a text stays a text there, a plural a plural. */
export type TranslationTable = {
  readonly [Key in TextKey]?: (typeof fr)[Key] extends string ? string : Plural;
};
