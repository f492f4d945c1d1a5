import { addressesLike, citiesLike, cityLabel } from './addressSearch';
import type { Country } from './towns';

const all: Country[] = ['fr', 'be', 'ch', 'lu', 'nl'];

test.each<[string, Country[], string]>([
  ['14 bis rue oberkampf, 75011 paris', ['fr'], '14 bis Rue Oberkampf, 75011 Paris'],
  ['3 bd de la croix rousse', ['fr'], '3 Boulevard de la Croix-Rousse, 69004 Lyon'],
  ['8 impasse des tulipes lyon 3e', ['fr'], '8 Impasse des Tulipes, 69003 Lyon'],
  ['rue wayez 1350 brussels', ['be'], 'Rue Wayez 1350, 1070 Anderlecht'],
  ['Quai du Mont-Blanc 12, 1200 Genève', ['ch'], 'Quai du Mont-Blanc 12, 1200 Genève'],
  ['7 Rue Glesener, 1616 Luxembourg', ['lu'], '7 Rue Glesener, L-1616 Luxembourg'],
  ['Tweede Helmersstraat 12 amsterdam', ['nl'], 'Tweede Helmersstraat 12, 1011 AB Amsterdam'],
  ['prinsengracht 263-267', all, 'Prinsengracht 263-267, 1016 GV Amsterdam'],
])('%s is found in %j', (typed, countries, found) => {
  expect(addressesLike(typed, countries)[0]?.description).toBe(found);
});

test('what is no street is not found', () => {
  expect(addressesLike('zzz 12', all)).toEqual([]);
  expect(addressesLike(' ', all)).toEqual([]);
});

test('a city is found by its district, and a commune by the name of the city around it', () => {
  expect(citiesLike('lyon 3', 'fr').map(cityLabel)).toEqual(['69003 Lyon']);
  expect(citiesLike('brussel', 'be').map(cityLabel)).toContain('1050 Ixelles');
});
