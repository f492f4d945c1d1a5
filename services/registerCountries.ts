import { FlagResource } from '@tornelo/tornelo-ui';

/** The countries that a customer can sign up from. */
export const REGISTER_COUNTRIES = [
  {
    name: 'France',
    countryCode: 'fr',
    cityPlaceHolder: '75001 Paris',
    ibanPlaceHolder: 'FRXX XXXX XXXX XXXX XXXX XXXX XXX',
    location: { latitude: 48.8534, longitude: 2.3488 },
  },
  {
    name: 'Belgique',
    countryCode: 'be',
    cityPlaceHolder: '1000 Bruxelles',
    ibanPlaceHolder: 'BEXX XXXX XXXX XXXX',
    location: { latitude: 50.8466, longitude: 4.3528 },
  },
  {
    name: 'Suisse',
    countryCode: 'ch',
    cityPlaceHolder: '1200 Genève',
    ibanPlaceHolder: 'CHXX XXXX XXXX XXXX XXXX X',
    location: { latitude: 46.2, longitude: 6.1667 },
  },
  {
    name: 'Luxembourg',
    countryCode: 'lu',
    cityPlaceHolder: '1616 Luxembourg',
    ibanPlaceHolder: 'LUXX XXXX XXXX XXXX XXXX',
    location: { latitude: 49.6039, longitude: 6.1248 },
  },
  {
    name: 'Pays-Bas',
    countryCode: 'nl',
    cityPlaceHolder: '1130 AB Amsterdam',
    ibanPlaceHolder: 'NLXX XXXX XXXX XXXX XX',
    location: { latitude: 52.3676, longitude: 4.9041 },
  },
].map((country) => ({ ...country, flag: FlagResource.get(country.countryCode), activeForSignup: true }));

export { FlagResource };
