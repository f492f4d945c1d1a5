import { expect, openSignedIn, signUp, test } from './support';

test('an address that can’t be decoded doesn’t end the server of the built app', async ({ request }) => {
  expect((await request.get('/%E0%A4%A')).status()).toBe(404);
  expect((await request.get('/')).status()).toBe(200);
});

test('a tab that was opened before a release gets the new one with another try', async ({ page }) => {
  const retry = page.getByRole('button', { name: 'Réessayer' });
  const code = /\/listScreens-\w+\.js$/;
  await page.route(code, (route) => route.fulfill({ status: 404 }));
  await openSignedIn(page, await signUp());
  // As if this tab had started with the script of another release than the host now has.
  await page.locator('script[src*="/index-"]').evaluate((script) => script.remove());
  await page.getByRole('tab', { name: 'Demandes' }).click();
  await retry.click({ trial: true });
  page.on('request', (request) => request.isNavigationRequest() && page.unroute(code));
  await retry.click();
  await expect(page.getByText('Aucune demande').first()).toBeVisible();
});
