import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { storedValue } from '@tornelo/tornelo-ui';
import { demoCustomer } from '../../../marketplace/demo/demo';
import { openRoutes, openScreen, press, sentTo, server } from '../../../testing/openScreen';

const button = () => screen.getByRole('button', { name: 'Supprimer mon compte' });
const choose = async (reason: string) => {
  await press(/^Raison de la suppression/);
  await press(reason, 'radio');
};
/** The sign-out ends a moment after the answer: unawaited, it would hit the next test. */
const signedOut = () => waitFor(() => expect(openRoutes()).toEqual(['Main']));

test('a deletion needs a reason, some reasons a comment, and a failure loses neither', async () => {
  await openScreen('DeleteAccount');
  expect(button()).toBeDisabled();
  await choose('Autre');
  expect(button()).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Commentaire'), 'Je déménage');
  await server.control('fail', { path: '/users', status: 500 });
  await press('Supprimer mon compte');
  expect(await storedValue('token')).toBeTruthy();

  await press('Supprimer mon compte');
  expect(sentTo('/users', 'DELETE')[1]?.query).toEqual({
    delete_account_reason: 'other',
    delete_account_comment: 'Je déménage',
  });
  await signedOut();
  expect(await storedValue('token')).toBeFalsy();
});

test('the confirmation sends the password with the reason it was given', async () => {
  await openScreen('DeleteAccountConfirmation', { reason: 'other', comment: 'Merci' });
  const field = screen.getByLabelText('Mot de passe');
  fireEvent.changeText(field, '12345');
  expect(screen.getByRole('button', { name: 'Confirmer la suppression' })).toBeDisabled();
  fireEvent.changeText(field, demoCustomer.password);
  await press('Confirmer la suppression');
  expect(sentTo('/users', 'DELETE').map(({ query }) => query)).toEqual([
    { password: demoCustomer.password, delete_account_reason: 'other', delete_account_comment: 'Merci' },
  ]);
  await signedOut();
});
