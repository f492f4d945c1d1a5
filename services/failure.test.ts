import { failureOf } from './failure';
import { loadI18n } from './localizer';

beforeAll(loadI18n);

const refused = (data: unknown) => ({ isAxiosError: true, response: { status: 422, data } });

test.each([
  ['the first field at fault', refused({ errors: [{ email: 'Déjà pris' }], error_message: 'Refusé' }), 'Déjà pris'],
  ['the whole, when no field is at fault', refused({ errors: [], error_message: 'Refusé' }), 'Refusé'],
  ['the whole, when the server names no fields', refused({ errors: null, error_message: 'Refusé' }), 'Refusé'],
  ['nothing in particular', refused({}), 'Une erreur est survenue'],
  ['nothing readable', refused('<h1>Bad Gateway</h1>'), 'Une erreur est survenue'],
  ['a server out of reach', { isAxiosError: true }, 'Vérifiez votre connexion internet'],
  ['a fault of our own', new Error('undefined is not a function'), 'Une erreur est survenue'],
])('a failure tells of %s', (_, error, message) => {
  expect(failureOf(error).message).toBe(message);
});
