import type { CountryCode } from 'libphonenumber-js/min';

type Library = typeof import('libphonenumber-js/min');

let library: Library | undefined;

/** libphonenumber is large, so it is loaded on demand, before the first phone number shows. */
export const loadPhoneLibrary = async () => {
  library ??= await import('libphonenumber-js/min');
};

/** None until it has been loaded. */
export const phoneLibrary = () => library;

/** Undefined when the text is not a phone number, or while the library isn't loaded. */
export const parsePhone = (text: string, country?: string) =>
  library?.parsePhoneNumberFromString(text, country?.toUpperCase() as CountryCode | undefined);
