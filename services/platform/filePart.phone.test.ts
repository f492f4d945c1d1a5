import { copyAsync } from 'expo-file-system/legacy';
import { Platform } from 'react-native';
import { filePart } from './filePart';

jest.mock('expo-file-system/legacy', () => ({ cacheDirectory: 'file:///cache/', copyAsync: jest.fn(async () => {}) }));

const picked = Platform.OS === 'android' ? 'content://cloud/document/7' : 'file:///tmp/contrat.pdf';

test('a picked document is sent from a file of the app, wherever it came from', async () => {
  const [part] = await filePart(picked, { name: 'contrat.pdf', type: 'application/pdf' });
  const copies = jest.mocked(copyAsync).mock.calls.map(([{ from, to }]) => [from, to]);
  expect(copies).toEqual(Platform.OS === 'android' ? [[picked, (part as unknown as { uri: string }).uri]] : []);
});

test('a document that can’t be copied now is left to the request, which fails without a connection', async () => {
  jest.mocked(copyAsync).mockRejectedValue(new Error('No connection'));
  const [part] = await filePart('content://cloud/document/7', { name: 'contrat.pdf', type: 'application/pdf' });
  expect(part).toMatchObject({ uri: 'content://cloud/document/7' });
});
