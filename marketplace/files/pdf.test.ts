import { pdf } from './pdf';

test('a value that is too long for its line goes on in the next ones, whole', () => {
  const services = 'Repassage, Garde d’enfants, Soutien scolaire, Jardinage, Petit bricolage, Cuisine';
  const address = `https://kavoro.test/${'0123456789'.repeat(6)}`;
  const file = Buffer.from(pdf({ title: 'Contrat', lines: [['Emploi', `${services} ${address}`]] })).toString('latin1');
  const written = [...file.matchAll(/ 280 \d+ Td \((.*)\) Tj/g)].map(([, line = '']) => line);
  expect(Math.max(...written.map(({ length }) => length))).toBeLessThan(50);
  expect(written.join('').replace(/ /g, '')).toBe(`${services}${address}`.replace(/ /g, '').replace('’', '\x92'));
});
