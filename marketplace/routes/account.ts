import { Hono } from 'hono';
import type { Answer } from '../../store/actions';
import { countersOf } from '../customers/counters';
import { isPassword } from '../customers/passwords';
import { oneOf, optional, read } from '../server/fields';
import { acknowledge, answer, type Env, Refusal, signedIn } from '../server/protocol';

export const account = new Hono<Env>()
  .delete('/users', (c) => {
    const customer = signedIn(c);
    const { password } = c.var.fields;
    if (password !== undefined && !isPassword(password, customer.password)) {
      throw new Refusal({ password: 'Mot de passe incorrect' });
    }
    c.var.database.removeCustomer(customer);
    return answer(c);
  })
  .post('/users/create_expo_token', acknowledge)
  .delete('/users/destroy_expo_token', acknowledge)
  .post('/users/app_rated', (c) => {
    signedIn(c).hasRatedApp = true;
    return answer(c);
  })
  .post('/users/has_shared_on_social_networks', acknowledge)
  .get('/users/counters', (c) => answer<Answer<'GET_BOTTOM_NAVIGATION_COUNTERS'>>(c, countersOf(signedIn(c))))
  .put('/profile/update_tax_deduction', (c) => {
    const { details } = signedIn(c);
    const keys = details.tax_deductions.map(({ key }) => key);
    const { tax_deduction } = read(c, { tax_deduction: optional(oneOf(keys, "Cet abattement n'existe pas")) });
    details.tax_deduction = tax_deduction ?? null;
    return answer(c);
  });
