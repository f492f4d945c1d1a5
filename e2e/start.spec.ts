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

for (const [speed, delay] of [
  ['quickly', 0],
  ['slowly', 800],
] as const) {
  test(`the launch screen gives way to a whole home page, whose code comes ${speed}`, async ({ page }) => {
    await page.route('**/MainPageScreen-*.js', async (route) => {
      await new Promise((resolve) => setTimeout(resolve, delay));
      await route.continue();
    });
    await page.addInitScript(() => {
      new MutationObserver((changes) => {
        const removed = changes.flatMap(({ removedNodes }) => [...removedNodes]);
        if (removed.some((node) => (node as Element).id === 'launch'))
          sessionStorage.uncovered = document.body.textContent;
      }).observe(document, { childList: true, subtree: true });
    });
    await openSignedIn(page, await signUp());
    await expect(page.locator('#launch')).toHaveCount(0);
    expect(await page.evaluate(() => sessionStorage.uncovered)).toContain('Nos univers de service');
  });
}
