import type { Locator, Page } from '@playwright/test';
import { demoCustomer } from '../marketplace/demo/demo';
import type { Answer } from '../store/actions';
import { press } from './directSteps';
import { openBooking } from './paymentSteps';
import { ask, expect, openSignedIn, signUp, test } from './support';

// A phone's page at a zoom of 200 %.
test.use({ viewport: { width: 206, height: 420 } });

const roads: [name: string, open: (page: Page) => Promise<Locator>][] = [
  [
    'the button that raises the rate',
    async (page) => {
      await openSignedIn(page, await ask<Answer<'LOGIN_EMAIL'>>('POST', '/sessions', demoCustomer));
      await page.getByRole('tab', { name: 'Compte' }).click();
      await press(page, /Kavoro Direct/);
      await page.getByRole('button', { name: 'Gérer mon employé de maison' }).first().click();
      await press(page, 'Gérer les conditions du service');
      await press(page, /horaire/);
      return page.getByRole('button', { name: /^Ajouter Tarif horaire/ });
    },
  ],
  [
    'the link for an unknown phone number',
    async (page) => {
      await openSignedIn(page, await signUp());
      await page.goto('/kavoro-direct');
      await press(page, "J'essaie maintenant");
      return page.getByRole('button', { name: /^Je ne connais pas/ });
    },
  ],
  [
    'the switch that pays with CESU',
    async (page) => {
      await openBooking(page);
      return page.getByRole('switch', { name: 'Utiliser mes tickets CESU' });
    },
  ],
];

for (const [name, open] of roads) {
  test(`${name} stays on the zoomed page`, async ({ page }) => {
    const control = await open(page);
    const right = async () => {
      const { x, width } = (await control.boundingBox())!;
      return x + width;
    };
    await expect.poll(right).toBeLessThanOrEqual(206);
  });
}
