interface Country {
  name: string;
  countryCode: string;
  cityPlaceHolder: string;
  streetPlaceHolder: string;
  addressPlaceholder: string;
  ibanPlaceHolder: string;
  /** The middle of the country's map. */
  location: { latitude: number; longitude: number };
  activeForSignup: boolean;
}

export const COUNTRIES: readonly Country[] = [
  {
    name: 'France',
    countryCode: 'fr',
    cityPlaceHolder: '75001 Paris',
    streetPlaceHolder: "4 Avenue de l'Opéra",
    addressPlaceholder: "4 Avenue de l'Opéra, 75001 Paris",
    ibanPlaceHolder: 'FRXX XXXX XXXX XXXX XXXX XXXX XXX',
    location: { latitude: 48.8534, longitude: 2.3488 },
    activeForSignup: true,
  },
  {
    name: 'Belgique',
    countryCode: 'be',
    cityPlaceHolder: '1000 Bruxelles',
    streetPlaceHolder: 'Rue de la Régence 3',
    addressPlaceholder: 'Rue de la Régence 3, 1000 Bruxelles',
    ibanPlaceHolder: 'BEXX XXXX XXXX XXXX',
    location: { latitude: 50.8466, longitude: 4.3528 },
    activeForSignup: true,
  },
  {
    name: 'Suisse',
    countryCode: 'ch',
    cityPlaceHolder: '1200 Genève',
    streetPlaceHolder: 'Quai du Mont-Blanc 12',
    addressPlaceholder: 'Quai du Mont-Blanc 12, 1200 Genève',
    ibanPlaceHolder: 'CHXX XXXX XXXX XXXX XXXX X',
    location: { latitude: 46.2, longitude: 6.1667 },
    activeForSignup: true,
  },
  {
    name: 'Luxembourg',
    countryCode: 'lu',
    cityPlaceHolder: '1616 Luxembourg',
    streetPlaceHolder: '7 Rue Glesener',
    addressPlaceholder: '7 Rue Glesener, 1616 Luxembourg',
    ibanPlaceHolder: 'LUXX XXXX XXXX XXXX XXXX',
    location: { latitude: 49.6039, longitude: 6.1248 },
    activeForSignup: true,
  },
  {
    name: 'Pays-Bas',
    countryCode: 'nl',
    cityPlaceHolder: '1011 AB Amsterdam',
    streetPlaceHolder: 'De Ruijterkade 112',
    addressPlaceholder: 'De Ruijterkade 112, 1011 AB Amsterdam',
    ibanPlaceHolder: 'NLXX XXXX XXXX XXXX XX',
    location: { latitude: 52.3784, longitude: 4.9009 },
    activeForSignup: true,
  },
];
