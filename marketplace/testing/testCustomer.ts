import { demoCustomer } from '../demo/demo';
import { createMarketplace } from '../marketplace';

const headers = { 'Api-token': 'test', 'Api-version': '42.0.0.0' };

/** A signed-in customer in a marketplace of their own: the demo customer, or a new one with these fields. */
export const testCustomer = async (newcomer?: object, marketplace = createMarketplace()) => {
  const send = async (request: string, fields?: object, more: object = {}) => {
    const [method = '', path = ''] = request.split(' ');
    const body = fields instanceof FormData ? fields : fields && JSON.stringify(fields);
    const response = await marketplace.request(path, { method, headers: { ...headers, ...more }, body });
    return { status: response.status, body: await response.json() };
  };
  const account = { email: 'lea.martin@kavoro.test', password: 'parapluie', first_name: 'Léa', last_name: 'Martin' };
  const { data } = newcomer
    ? (await send('POST /users', { address_country: 'fr', ...account, ...newcomer })).body
    : (await send('POST /sessions', demoCustomer)).body;
  const email = newcomer ? account.email : demoCustomer.email;
  const authorization = { Authorization: `Token ${data.token}` };

  return {
    marketplace,
    /** Returns the whole response, for tests of its status. */
    send: (request: string, fields?: object) => send(request, fields, authorization),
    /** Returns the payload; the request must succeed. */
    ask: async (request: string, fields?: object) => {
      const { status, body } = await send(request, fields, authorization);
      if (status !== 200) throw new Error(`${request}: ${status} ${JSON.stringify(body)}`);
      return body.data ?? body;
    },
    skip: (seconds: number) => send('POST /stand-in/skip', { email, seconds }),
  };
};
