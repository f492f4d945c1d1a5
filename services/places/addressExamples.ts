import { COUNTRIES } from '@tornelo/tornelo-ui';
import { Localizer } from '../localizer';

/** How addresses are written in a country, by default the customer's own. */
export const addressExamples = (country = Localizer.country) =>
  COUNTRIES.find(({ countryCode }) => countryCode === country);
