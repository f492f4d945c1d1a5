import { readContacts } from './contacts';

const mockBook = [
  ['06 12 34 56 78', '+33 6 12 34 56 78', '+33612345678', '01 40 00 00 00'],
  ['01 40 00 00 00', '+32 470 12 34 56', '0470 12 34 56'],
].map((numbers) => ({ phones: numbers.map((number) => ({ id: number, number })) }));
jest.mock('expo-contacts', () => ({
  Contact: { getAllDetails: async () => mockBook },
  ContactField: {},
  ContactsSortOrder: {},
}));

test('each contact has a number once, however messengers have written it again', async () => {
  const numbers = (await readContacts()).map(({ phoneNumbers }) => phoneNumbers.map(({ number }) => number));
  expect(numbers).toEqual([
    ['06 12 34 56 78', '01 40 00 00 00'],
    ['01 40 00 00 00', '+32 470 12 34 56'],
  ]);
});
