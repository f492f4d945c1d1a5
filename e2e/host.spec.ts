import { expect, test } from './support';

test('an address that can’t be decoded doesn’t end the server of the built app', async ({ request }) => {
  expect((await request.get('/%E0%A4%A')).status()).toBe(404);
  expect((await request.get('/')).status()).toBe(200);
});
