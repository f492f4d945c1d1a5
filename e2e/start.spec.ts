import { expect, expectAccessible, openSignedIn, signUp, test } from './support';

test('a new visitor is welcomed once', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Bienvenue sur Kavoro' })).toBeVisible();
  await expect(page.locator('#launch')).toHaveCount(0);
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Commencer' }).click();
  await expect(page.getByRole('tab')).not.toHaveCount(0);
  await page.reload();
  await expect(page.getByRole('tab')).not.toHaveCount(0);
});

test('a signed-in customer finds the app as it was left', async ({ page }) => {
  await openSignedIn(page, await signUp());
  await expect(page.getByRole('tab')).not.toHaveCount(0);
  await expectAccessible(page);
});
