import type { fr } from './fr';
import type { Plural } from './texts';

type Master = typeof fr;

type Names<Text> = Text extends `${string}%{${infer Name}}${infer Rest}`
  ? Name | Names<Rest>
  : Text extends `${string}{{${infer Name}}}${string}`
    ? Name
    : Text extends Plural
      ? 'count' | Names<Text['one' | 'other']>
      : never;

/** Placeholders that only the Dutch texts have: they name the jobber where French doesn't. */
type DutchPlaces = { 'myJobDetails.noOfferPrivateToPublicJobInfos': 'jobberName' };

type Places = {
  [Key in keyof Master]: Names<Master[Key]> | (Key extends keyof DutchPlaces ? DutchPlaces[Key] : never);
};

/** A text that is shown as it stands. */
export type TextKey = { [Key in keyof Master]: [Places[Key]] extends [never] ? Key : never }[keyof Master];

/** A text with a count or other placeholders. */
export type OpenTextKey = Exclude<keyof Master, TextKey>;
export type TextValues<Key extends OpenTextKey> = Record<Places[Key], string | number | null | undefined>;

/** Keys made from a code that the marketplace or the catalogue gives. */
export type CodeKey =
  | `categories.${string}.name`
  | `commitments.${string}.name`
  | `common.${string}Plural`
  | `experiences.${string}.nameLong`
  | `home.bloc${number}.title`
  | `job.category_job_${number}_done`
  | `languages.${string}.name`
  | `professorStatus.${string}.name`
  | `stuffs.${string}.name`
  | `vehicles.${string}.${'name' | 'description'}`;

/** A deep partial of the master table: texts stay texts and plurals stay plurals, which may lack a form. */
export type TranslationTable = {
  readonly [Key in keyof Master]?: Master[Key] extends string ? string : Partial<Plural>;
};
