import type { Page } from '@playwright/test';
import type { Answer } from '../store/actions';
import { ask, expect, expectAccessible, openSignedIn, signUp, test } from './support';

const press = (page: Page, name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') =>
  page.getByRole(role, { name }).click();

/** Answers the step that asks this question, and goes on. */
const step = async (
  page: Page,
  question: RegExp,
  answer?: () => Promise<void>,
  button: string | RegExp = 'Continuer',
) => {
  await expect(page.getByRole('heading', { name: question, level: 1 })).toBeVisible();
  await answer?.();
  await expectAccessible(page);
  await press(page, button);
};

/** From the presentation to the success page: Aminata, declared, paid by card on the 5th of every month. */
const employAminata = async (page: Page) => {
  await step(page, /Simplifiez la gestion/, undefined, "J'essaie maintenant");
  await step(page, /numéro de téléphone/, () =>
    page.getByRole('textbox', { name: 'Numéro de téléphone' }).fill('0639980202'),
  );
  await step(page, /Nous avons trouvé Aminata/, undefined, 'Sélectionner Aminata');
  await step(page, /Quels services/, () => press(page, 'Ménage', 'checkbox'));
  await step(page, /Comment souhaitez-vous rémunérer/, () => press(page, 'Tous les mois', 'radio'));
  await step(page, /Quelle rémunération horaire/);
  await step(page, /chaque mois/);
  await step(page, /Souhaitez-vous déclarer/, async () => {
    await press(page, "Oui, c'est plus simple", 'radio');
    await step(page, /Vos informations personnelles/, undefined, 'Confirmer');
    await expect(page.getByText('Montant mensuel après déductions fiscales')).toBeVisible();
  });
  await step(page, /Finaliser vos conditions/, async () => {
    await press(page, /Adresse du service récurrent/);
    await page.getByRole('searchbox').fill('12 rue merciere');
    await press(page, '12 Rue Mercière, 69002 Lyon');
    await press(page, /Quel jour voulez-vous/);
    await press(page, 'Tous les 5 du mois', 'radio');
    await press(page, /^Carte bancaire/, 'radio');
  });
  await step(page, /commencer à payer/, () => page.getByRole('gridcell', { disabled: false }).first().click());
  await step(page, /Quelle offre/, undefined, /Choisir Basic/);
  await step(
    page,
    /Tout est prêt/,
    async () => {
      await press(page, 'Activer mon premier mois offert');
      await press(page, 'Ajouter un moyen de paiement');
      await press(page, 'Carte de crédit', 'radio');
      await page.getByRole('textbox', { name: /Numéro de/ }).fill('4000000000003220');
      await page.getByRole('textbox', { name: 'Date de validité' }).fill('1239');
      await page.getByRole('textbox', { name: 'Code de sécurité' }).fill('123');
      await press(page, 'Enregistrer');
      await expect(page.getByText(/nous devons prélever 1/)).toBeVisible();
    },
    'Activer l’offre Basic',
  );
  await page.frameLocator('iframe').getByRole('button', { name: 'Confirmer' }).click();
  await expect(page.getByRole('heading', { name: /Félicitations/ })).toBeVisible();
};

test('a customer sets up a declared monthly relation, paid by a card that the bank confirms, changes its day and cancels it', async ({
  page,
}) => {
  const customer = await signUp();
  await ask('PUT', '/profile/update_date_of_birth', { date_of_birth: '1985-04-12' }, customer.token);
  await ask('PUT', '/profile/update_address', { address_name: '12 Rue Mercière, 69002 Lyon' }, customer.token);
  await openSignedIn(page, customer);
  await page.goto('/kavoro-direct');

  await employAminata(page);
  const { ongoing } = await ask<Answer<'GET_KAVORO_DIRECT_RELATION'>>('GET', '/direct', undefined, customer.token);
  expect(ongoing).toMatchObject([{ jobber: { first_name: 'Aminata' }, frequency: 'monthly', nb_hours: 3 }]);

  await press(page, 'Gérer mon employé de maison');
  await step(page, /Gérer mon employé/, undefined, 'Gérer les conditions du service');
  await expect(page.getByRole('button', { name: /•••• 3220/ })).toBeVisible();
  await step(page, /Gérer les conditions/, undefined, /Jour de paiement/);
  await press(page, 'Tous les 28 du mois', 'radio');
  await expectAccessible(page);
  await press(page, 'Enregistrer');
  await expect(page.getByRole('dialog')).toBeHidden();
  await press(page, 'Retour');
  await expect(page.getByText('Paiement tous les 28 du mois')).toBeVisible();

  await press(page, 'Gérer mes paiements');
  await expect(page.getByRole('heading', { name: /28|demain/i }).first()).toBeVisible();
  await step(page, /Gérer mes paiements/, undefined, 'Retour');

  await press(page, 'Annuler mon abonnement');
  await step(
    page,
    /Annuler mon abonnement/,
    () => page.getByRole('textbox').fill('Nous déménageons'),
    'Annuler mon abonnement',
  );
  await press(page, 'Confirmer l’annulation');
  await expect(page.getByText("L'abonnement a bien été annulé")).toBeVisible();
  await expect(page.getByRole('button', { name: 'Annuler mon abonnement' })).toBeHidden();

  // The way back leads to the list, not into the wizard.
  await press(page, 'Retour');
  await expect(page.getByText('Aucun employé de maison')).toBeVisible();
  await expectAccessible(page);
});
