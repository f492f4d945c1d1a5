import { filePart } from './filePart';
import { filePart as browserPart } from './filePart.web';

const photo = { name: 'photo.jpg', type: 'image/jpg' };

test.each(['file:///var/x.jpg', 'file:///private/var/x.jpg'])('an iPhone sends %s from /private', async (uri) => {
  expect(await filePart(uri, photo)).toEqual([{ uri: '/private/var/x.jpg', ...photo }]);
});

test('a browser sends the content under its name', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({ blob: async () => new Blob(['hello']) } as Response);
  const [part, name] = await browserPart('blob:picked', photo);
  expect([await part.text(), part.type, name]).toEqual(['hello', 'image/jpg', 'photo.jpg']);
});
