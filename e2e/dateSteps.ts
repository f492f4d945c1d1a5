import type { Page } from '@playwright/test';
import { button } from './paymentSteps';

/** From a conversation to a day of the next month, which is sure to have free days. */
export const chooseAnotherDay = async (page: Page) => {
  await button(page, 'Déplacer la date').click();
  await button(page, 'Sélectionner une date').click();
  const month = page.waitForResponse((answer) => /date_time_change_requests\/new\?date=.*-01$/.test(answer.url()));
  await button(page, /^\S+ 20\d\d$/)
    .last()
    .click();
  await month;
  await page.getByRole('gridcell', { name: / 1\d /, disabled: false }).first().click();
};
