import { Localizer } from '@tornelo/tornelo-ui';
import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min';

// This library weighs more than all the other services: nothing that loads at the start may import this file.

interface PhoneNumber {
  nationalNumber: string;
  /** As the server keeps it: +33612345678. */
  formatedPhone: string;
  isValid: boolean;
}

/** Reads what was typed; nothing is set when that is no phone number. */
export const formatPhoneNumber = (number: string, defaultCountry?: string): Partial<PhoneNumber> => {
  const phone = parsePhoneNumberFromString(number, defaultCountry?.toUpperCase() as CountryCode | undefined);
  return phone ? { nationalNumber: phone.nationalNumber, formatedPhone: phone.number, isValid: phone.isValid() } : {};
};

/** Whether providers can call it; a number without its calling code is one of the given country. */
export const isPhoneValid = (phone: string | null, country: string) =>
  formatPhoneNumber(phone ?? '', country).isValid ?? false;

export const getCountryCodeFromPhoneNumber = (number: string) => parsePhoneNumberFromString(number)?.country;

/** 06 12 34 56 78 at home, +33 6 12 34 56 78 abroad; what isn't an international number stays as it is. */
export const formatPhone = (number: string, { international = false } = {}) => {
  const phone = parsePhoneNumberFromString(number ?? '');
  if (!phone?.isValid()) return number;
  const isHome = phone.country?.toLowerCase() === Localizer.country.toLowerCase();
  return isHome && !international ? phone.formatNational() : phone.formatInternational();
};
