import { COUNTRIES, marketFlags } from '@tornelo/tornelo-ui';

/** The countries that a customer can sign up from. */
export const REGISTER_COUNTRIES = COUNTRIES.map((country) => ({
  ...country,
  ...(country.countryCode === 'nl' && { cityPlaceHolder: '1130 AB Amsterdam' }),
  flag: marketFlags[country.countryCode],
}));

/** @public The app has no flags of its own: these are the kit's. */
export { FlagResource } from '@tornelo/tornelo-ui';
