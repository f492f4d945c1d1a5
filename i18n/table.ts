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

/** Dutch names the jobber where French doesn't. */
type DutchPlaces = { 'myJobDetails.noOfferPrivateToPublicJobInfos': 'jobberName' };

type Places = {
  [Key in keyof Master]: Names<Master[Key]> | (Key extends keyof DutchPlaces ? DutchPlaces[Key] : never);
};

/** A text that is shown as it stands. */
export type TextKey = { [Key in keyof Master]: [Places[Key]] extends [never] ? Key : never }[keyof Master];

/** A text with a count or other places to fill. */
export type OpenTextKey = Exclude<keyof Master, TextKey>;
export type TextValues<Key extends OpenTextKey> = Record<Places[Key], string | number>;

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
  | `tag.${string}.${'infosTitle' | 'infosSubtitle'}`
  | `vehicles.${string}.${'name' | 'description'}`;

/** Any part of the master table: a text stays a text there, a plural a plural, which may lack a form. */
export type TranslationTable = {
  readonly [Key in keyof Master]?: Master[Key] extends string ? string : Partial<Plural>;
};
