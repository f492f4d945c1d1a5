import { Localizer, parsePhone, phoneLibrary } from '@tornelo/tornelo-ui';

// Screens that ask here load the numbering plans before they show: `loadPhoneLibrary`.

interface PhoneNumber {
  nationalNumber: string;
  /** As the server keeps it: +33612345678. */
  formatedPhone: string;
  isValid: boolean;
}

/** Reads what was typed; nothing is set when that is no phone number. */
export const formatPhoneNumber = (number: string, defaultCountry?: string): Partial<PhoneNumber> => {
  const phone = parsePhone(number, defaultCountry);
  return phone ? { nationalNumber: phone.nationalNumber, formatedPhone: phone.number, isValid: phone.isValid() } : {};
};

const SHORTEST = /(\d\D*){8}/;

/** Whether providers can call it; a number without its calling code is one of the given country. */
export const isPhoneValid = (phone: string | null, country: string) =>
  // Nobody is kept from going on because the plans didn't come through.
  phoneLibrary() ? (formatPhoneNumber(phone ?? '', country).isValid ?? false) : SHORTEST.test(phone ?? '');

export const getCountryCodeFromPhoneNumber = (number: string) => parsePhone(number)?.country;

/** 06 12 34 56 78 at home, +33 6 12 34 56 78 abroad; what isn't an international number stays as it is. */
export const formatPhone = (number: string, { international = false } = {}) => {
  const phone = parsePhone(number ?? '');
  if (!phone?.isValid()) return number;
  const isHome = phone.country?.toLowerCase() === Localizer.country.toLowerCase();
  return isHome && !international ? phone.formatNational() : phone.formatInternational();
};
