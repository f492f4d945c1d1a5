import type { Country } from './customer';

export interface Location {
  latitude: number;
  longitude: number;
}

interface City {
  id: number;
  country: Country;
  postcode: string;
  name: string;
  location: Location;
}

export interface Place {
  address: string;
  city: City;
}

/** One that the customer can choose again. The last three count for moves. */
export interface SavedAddress {
  id: number;
  address: string;
  city_id: number;
  place_id: string | null;
  property_type?: unknown;
  floor?: unknown;
  lift?: unknown;
}

type CityRow = [postcode: string, name: string, latitude: number, longitude: number];

const CITY_ROWS: Record<Country, CityRow[]> = {
  fr: [
    ['69002', 'Lyon', 45.7578, 4.832],
    ['69003', 'Lyon', 45.7606, 4.855],
    ['69006', 'Lyon', 45.77, 4.85],
    ['69100', 'Villeurbanne', 45.7719, 4.8902],
    ['75001', 'Paris', 48.8625, 2.3364],
    ['75011', 'Paris', 48.8594, 2.3765],
    ['75015', 'Paris', 48.8412, 2.3003],
    ['75018', 'Paris', 48.8925, 2.3444],
    ['92100', 'Boulogne-Billancourt', 48.8397, 2.2399],
    ['13001', 'Marseille', 43.2983, 5.3806],
    ['31000', 'Toulouse', 43.6045, 1.4442],
    ['33000', 'Bordeaux', 44.8378, -0.5792],
    ['44000', 'Nantes', 47.2184, -1.5536],
    ['59000', 'Lille', 50.6292, 3.0573],
    ['67000', 'Strasbourg', 48.5734, 7.7521],
    ['06000', 'Nice', 43.7102, 7.262],
    ['35000', 'Rennes', 48.1173, -1.6778],
    ['34000', 'Montpellier', 43.6108, 3.8767],
    ['38000', 'Grenoble', 45.1885, 5.7245],
    ['74000', 'Annecy', 45.8992, 6.1294],
  ],
  be: [
    ['1000', 'Bruxelles', 50.8467, 4.3525],
    ['1050', 'Ixelles', 50.8333, 4.3667],
    ['1180', 'Uccle', 50.8021, 4.3372],
    ['4000', 'Liège', 50.6326, 5.5797],
    ['5000', 'Namur', 50.4674, 4.8712],
    ['6000', 'Charleroi', 50.4108, 4.4446],
    ['7000', 'Mons', 50.4542, 3.9523],
  ],
  ch: [
    ['1201', 'Genève', 46.2084, 6.1427],
    ['1003', 'Lausanne', 46.5197, 6.6323],
    ['1700', 'Fribourg', 46.8065, 7.1619],
    ['2000', 'Neuchâtel', 46.99, 6.9293],
    ['1950', 'Sion', 46.2331, 7.3606],
    ['1820', 'Montreux', 46.4312, 6.9107],
  ],
  lu: [
    ['L-2240', 'Luxembourg', 49.6117, 6.1319],
    ['L-4010', 'Esch-sur-Alzette', 49.4958, 5.9806],
    ['L-9010', 'Ettelbruck', 49.8475, 6.1042],
    ['L-3440', 'Dudelange', 49.4806, 6.0875],
  ],
  nl: [
    ['1012 JS', 'Amsterdam', 52.3728, 4.8936],
    ['3011 AD', 'Rotterdam', 51.9225, 4.4792],
    ['2511 CV', 'Den Haag', 52.0767, 4.3117],
    ['3511 AW', 'Utrecht', 52.0907, 5.1214],
    ['5611 AZ', 'Eindhoven', 51.4381, 5.4752],
    ['9711 HW', 'Groningen', 53.2194, 6.5665],
  ],
};

const CITIES = Object.entries(CITY_ROWS).flatMap(([country, rows], index) =>
  rows.map(
    ([postcode, name, latitude, longitude], row): City => ({
      id: 100 * (index + 1) + row,
      country: country as Country,
      postcode,
      name,
      location: { latitude, longitude },
    }),
  ),
);

/** Streets that hardly a town lacks. */
const FRENCH_STREETS = [
  'Rue de la République',
  'Avenue Jean Jaurès',
  'Rue Victor Hugo',
  'Rue Pasteur',
  'Place du Marché',
  'Rue de la Gare',
  'Rue des Lilas',
  'Avenue du Général de Gaulle',
  'Boulevard de la Liberté',
  'Rue du Moulin',
  'Chemin des Vignes',
  'Rue Mercière',
  'Rue Saint-Jean',
  'Quai des Célestins',
];
const DUTCH_STREETS = ['Kerkstraat', 'Dorpsstraat', 'Stationsweg', 'Oudegracht', 'Molenstraat', 'Prinsengracht'];

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();
const wordsOf = (text: string) =>
  plain(text)
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

/** Every word typed begins one of the text's words. */
const matches = (typed: string, text: string) => {
  const words = wordsOf(text);
  return wordsOf(typed).every((start) => words.some((word) => word.startsWith(start)));
};

export const cityLabel = ({ postcode, name }: City) => `${postcode} ${name}`;

export const citiesLike = (term: string, country: Country) =>
  wordsOf(term).length ? CITIES.filter((city) => city.country === country && matches(term, cityLabel(city))) : [];

/** Belgium, Switzerland and the Netherlands write the number behind the street. */
const addressLine = (street: string, number: string, city: City) => {
  const line = ['fr', 'lu'].includes(city.country) ? `${number} ${street}` : `${street} ${number}`;
  return `${line.trim()}, ${cityLabel(city)}`;
};

const NUMBER = /(?<![\w-])\d{1,3}(?: ?(?:bis|ter|[a-d]))?(?!\w)/i;

/** "rue des acacias" is written "Rue des Acacias". */
const inCapitals = (street: string) =>
  street.replace(/^\p{L}|(?<!\p{L})\p{L}(?=\p{L}{3})/gu, (letter) => letter.toUpperCase());

/** A street that the list lacks, in the city that was typed along, or in any. */
const asTyped = (typed: string, cities: City[]) => {
  const named = cities.filter(({ name, postcode }) => plain(typed).includes(plain(name)) || typed.includes(postcode));
  const street = named
    .flatMap(({ name, postcode }) => [name, postcode])
    .reduce((text, part) => text.replace(new RegExp(part, 'i'), ''), typed)
    .trim();
  return (named.length ? named : cities).map((city) => ({
    street: inCapitals(street),
    city,
  }));
};

/** Suggestions for whatever is typed. */
export const addressesLike = (term: string, country: Country) => {
  const number = NUMBER.exec(term)?.[0] ?? '';
  const typed = term.replace(NUMBER, ' ').replace(/,/g, ' ').replace(/\s+/g, ' ').trim();
  if (!typed) return [];
  const cities = CITIES.filter((city) => city.country === country);
  const streets = country === 'nl' ? DUTCH_STREETS : FRENCH_STREETS;
  const known = streets.flatMap((street) =>
    cities.filter((city) => matches(typed, `${street} ${cityLabel(city)}`)).map((city) => ({ street, city })),
  );
  const found = known.length ? known : asTyped(typed, cities);
  return found.slice(0, 5).map(({ street, city }) => ({
    id: Buffer.from(`${city.id}|${street}|${number}`).toString('base64url'),
    description: addressLine(street, number, city),
  }));
};

/** A suggestion without a house number leads nowhere. */
export const placeWithId = (id: unknown): Place | undefined => {
  const [cityId, street, number] = Buffer.from(String(id), 'base64url').toString().split('|');
  const city = cityWithId(cityId);
  return city && street && number ? { address: addressLine(street, number, city), city } : undefined;
};

export const cityWithId = (id: unknown) => CITIES.find((city) => city.id === Number(id));

/** An address written out, as profiles keep it. */
export const placeOf = (address: string, country: Country): Place => {
  const cities = CITIES.filter((city) => city.country === country);
  const named = (part: (city: City) => string) => cities.find((city) => plain(address).includes(plain(part(city))));
  return { address, city: named(({ postcode }) => postcode) ?? named(({ name }) => name) ?? cities[0]! };
};

const EARTH_IN_METRES = 6_371_000;

/** Towns are crossed at 35 km/h, what lies further is mostly motorway. */
const secondsFor = (metres: number) => {
  const inTown = Math.min(metres, 15_000);
  return Math.round(300 + (inTown / 35_000 + (metres - inTown) / 100_000) * 3600);
};

/** Roads are a third longer than the straight line. */
export const journeyBetween = (from: Location, to: Location) => {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (one: number, other: number) => Math.sin(radians(other - one) / 2) ** 2;
  const chord =
    half(from.latitude, to.latitude) +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * half(from.longitude, to.longitude);
  const metres = Math.round(1.33 * 2 * EARTH_IN_METRES * Math.asin(Math.sqrt(chord)));
  return { distance_in_meters: metres, duration_in_seconds: secondsFor(metres) };
};
