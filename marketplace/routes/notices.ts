import { Hono } from 'hono';
import type { Answer } from '../../store/actions';
import { answer, type Env, Refusal } from '../server/protocol';

// From the range that France reserves for fiction.
const phones: Record<string, string> = {
  cancellation: '+33199001001',
  booking: '+33199001002',
  kavoro_direct: '+33199001003',
};

export const notices = new Hono<Env>()
  .get('/version', (c) => answer<Answer<'GET_API_VERSION'>>(c, c.var.database.version))
  .put('/marketing_pushes/:id/open', (c) => answer(c))
  .get('/customer_service_phones/:kind', (c) => {
    const phone = phones[c.req.param('kind')];
    if (!phone) throw new Refusal("Ce numéro n'existe pas", 404);
    return answer(c, { phone });
  });
