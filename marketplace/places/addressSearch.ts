import { CITIES, type City, cityWithId, type Place, plain } from './places';
import type { Country } from './towns';

const MOST = 5;

const SHORT: Record<string, string> = {
  bd: 'boulevard',
  bld: 'boulevard',
  blvd: 'boulevard',
  st: 'saint',
  ste: 'sainte',
};
/** Other names of cities, by postcode prefix: "Brussels" also finds each of its communes. */
const OTHER_NAMES = { 'be 1': 'Bruxelles Brussel Brussels', 'ch 12': 'Geneva Genf', 'nl 2511': 'La Haye The Hague' };

const wordsOf = (text: string) =>
  plain(text)
    .split(/[^a-z0-9]+/)
    .filter(Boolean)
    .map((word) => SHORT[word] ?? word.replace(/^(\d+)(er|e|eme)$/, '$1'));

/** Every word typed begins one of the text's words. */
const matches = (typed: string, text: string) => {
  const words = wordsOf(text);
  return wordsOf(typed).every((start) => words.some((word) => word.startsWith(start)));
};

export const cityLabel = ({ postcode, name }: City) => `${postcode} ${name}`;

/** All that a city can be found by: "Lyon 3e" is 69003. */
const namesOf = (city: City) => {
  const [, district = ''] = /^(?:690|750)0?(\d+)$/.exec(city.postcode) ?? [];
  const others = Object.entries(OTHER_NAMES).filter(([start]) => `${city.country} ${city.postcode}`.startsWith(start));
  return [cityLabel(city), district, ...others.map(([, names]) => names)].join(' ');
};

const citiesIn = (country: Country) => CITIES.filter((city) => city.country === country);

export const citiesLike = (term: string, country: Country) =>
  wordsOf(term).length ? citiesIn(country).filter((city) => matches(term, namesOf(city))) : [];

/** Belgium, Switzerland and the Netherlands write the number behind the street. */
const addressLine = (street: string, number: string, city: City) => {
  const line = ['fr', 'lu'].includes(city.country) ? `${number} ${street}` : `${street} ${number}`;
  return `${line.trim()}, ${cityLabel(city)}`;
};

const NUMBER = /(?<![\w-])\d{1,4}(?:[-/]\d{1,3}| ?(?:bis|ter|[a-d]))?(?!\w)/gi;
const POSTCODES = new Set(CITIES.flatMap(({ postcode }) => wordsOf(postcode)));

/** The house number, and what is left: street and perhaps city. */
const read = (term: string) => {
  const number = term.match(NUMBER)?.find((found) => !POSTCODES.has(found)) ?? '';
  return {
    number,
    typed: term
      .replace(number, ' ')
      .replace(/[\s,]+/g, ' ')
      .trim(),
  };
};

/** "rue des acacias" is written "Rue des Acacias". */
const inCapitals = (street: string) =>
  street.replace(/^\p{L}|(?<!\p{L})\p{L}(?=\p{L}{3})/gu, (letter) => letter.toUpperCase());

const FRENCH_KINDS =
  'allée avenue boulevard chemin cité clos cour cours hameau impasse passage place quai résidence route rue sentier ' +
  'square traverse villa';
const DUTCH_KINDS = /(straat|laan|weg|gracht|plein|kade|dijk|singel|hof)$/;
const isStreet = (typed: string) =>
  wordsOf(typed).some((word) => matches(word, FRENCH_KINDS) || DUTCH_KINDS.test(word));

/** For an unknown street: suggests it in the city typed after it, or else in each known city. */
const asTyped = (typed: string, cities: City[]) => {
  if (!isStreet(typed)) return [];
  const words = typed.split(' ');
  for (const end of words.keys()) {
    const [street, behind] = [words.slice(0, end).join(' '), words.slice(end).join(' ')];
    if (!street || /(^| )(de|du|des|la|le|les)$/i.test(street) || behind.length < 3) continue;
    const named = cities.filter((city) => matches(behind, namesOf(city)));
    if (named.length) return named.map((city) => ({ street: inCapitals(street), city }));
  }
  const nearest = new Map(cities.toReversed().map((city) => [city.name, city]));
  return [...nearest.values()].reverse().map((city) => ({ street: inCapitals(typed), city }));
};

/** Suggestions for whatever is typed, from the first country on. */
export const addressesLike = (term: string, countries: Country[]) => {
  const { number, typed } = read(term);
  if (!number && !typed) return [];
  const cities = countries.flatMap(citiesIn);
  const known = cities.flatMap((city) =>
    city.streets.filter((street) => matches(typed, `${street} ${namesOf(city)}`)).map((street) => ({ street, city })),
  );
  return (known.length ? known : asTyped(typed, cities)).slice(0, MOST).map(({ street, city }) => ({
    id: Buffer.from(`${city.id}|${street}|${number}`).toString('base64url'),
    description: addressLine(street, number, city),
  }));
};

/** A suggestion without a house number has no place. */
export const placeWithId = (id: unknown): Place | undefined => {
  const [cityId, street, number] = Buffer.from(String(id), 'base64url').toString().split('|');
  const city = cityWithId(cityId);
  return city && street && number ? { address: addressLine(street, number, city), city } : undefined;
};
