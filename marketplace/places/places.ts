import type { Location } from '../../services/records';
import type { Country } from './towns';
import { TOWNS } from './towns';

export interface City {
  id: number;
  country: Country;
  postcode: string;
  name: string;
  location: Location;
  streets: string[];
}

export interface Place {
  address: string;
  city: City;
}

/** A saved address. The last three fields are used for moves. */
export interface SavedAddress {
  id: number;
  address: string;
  city_id: number;
  place_id: string | null;
  property_type?: unknown;
  floor?: unknown;
  lift?: unknown;
}

/** Street names that nearly every town has. */
const FRENCH_STREETS =
  'Rue de la République, Avenue Jean Jaurès, Rue Victor Hugo, Rue Pasteur, Place du Marché, Rue de la Gare, ' +
  'Rue des Lilas, Avenue du Général de Gaulle, Boulevard de la Liberté, Rue du Moulin, Chemin des Vignes';
const DUTCH_STREETS = 'Kerkstraat, Dorpsstraat, Stationsweg, Molenstraat, Hoofdstraat, Julianalaan';

export const CITIES: City[] = Object.entries(TOWNS).flatMap(([country, towns], index) =>
  towns.map(([postcode, name, latitude, longitude, streets], row) => ({
    id: 100 * (index + 1) + row,
    country: country as Country,
    postcode,
    name,
    location: { latitude, longitude },
    streets: (streets ?? (country === 'nl' ? DUTCH_STREETS : FRENCH_STREETS)).split(', '),
  })),
);

export const cityWithId = (id: unknown) => CITIES.find((city) => city.id === Number(id));

/** For comparing: without accents and capitals. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/œ/g, 'oe');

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
