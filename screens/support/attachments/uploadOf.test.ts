import { uploadOf } from './uploadOf';

test.each([
  [{ uri: 'file:///a.b/c.PNG', mimeType: 'image/heic' }, 'Image.PNG', 'image/png'],
  [{ uri: 'file:///cache/x.pdf', name: 'devis.pdf' }, 'devis.pdf', 'application/pdf'],
  [{ uri: 'blob:https://app.kavoro.fr/1f', mimeType: 'image/webp' }, 'Image.webp', 'image/webp'],
  [
    { uri: 'content://com.android.providers/7', name: 'devis', mimeType: 'application/pdf' },
    'devis',
    'application/pdf',
  ],
  [{ uri: 'content://media/7' }, 'Image.jpeg', 'image/jpeg'],
])('%j goes as %s', (picked, name, type) => {
  expect(uploadOf(picked)).toEqual({ uri: picked.uri, name, type });
});
