import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { tables } from '.';
import { own } from './fr/own';

const { fr, ...others } = tables;

/** Texts that name something else in Dutch than in French. */
const dutchPlaceholders: Record<string, string[]> = {
  'bookJobber.reserveJobber': [],
  'myJobDetails.noOfferPrivateToPublicJobInfos': ['%{jobberName}'],
  'rate.good': [],
};

const outline = (table: object, exceptions: typeof dutchPlaceholders = {}) =>
  Object.fromEntries(
    Object.entries(table).map(([key, entry]) => {
      const placeholders = exceptions[key] ?? JSON.stringify(entry).match(/%\{\w+\}|\{\{\w+\}\}/g);
      const form = typeof entry === 'string' ? 'text' : 'other' in entry ? 'plural' : 'plural for no count above 1';
      return [key, { form, placeholders: new Set(placeholders) }];
    }),
  );

test.each(Object.entries(others))(
  '%s only holds texts of the master table, with its placeholders and plurals',
  async (locale, load) => {
    const table = await load();
    const master = Object.entries(fr).filter(([key]) => key in table);

    expect(outline(table)).toEqual(outline(Object.fromEntries(master), locale === 'nl' ? dutchPlaceholders : {}));
  },
);

const sourcesOf = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
    .map((file) => readFileSync(join(folder, file), 'utf8'));

test('no text stands in two files of the master table', () => {
  const keys = sourcesOf(join(__dirname, 'fr')).flatMap((source) => source.match(/^ {2}(['"]).+?\1(?=:)/gm) ?? []);
  expect(keys).toHaveLength(Object.keys(fr).length);
});

test('every text that this app adds is shown somewhere', () => {
  const code = ['app', 'components', 'jobForm', 'requests', 'screens', 'services', 'store']
    .flatMap((room) => sourcesOf(join(__dirname, '..', room)))
    .join();
  expect(Object.keys(own).filter((key) => !code.includes(`'${key}'`))).toEqual([]);
});
