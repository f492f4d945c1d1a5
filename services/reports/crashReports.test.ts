import { beforeSend } from './crashReports';

const crash = (event = {}) => ({ type: undefined, ...event });

test.each([
  ['Missing camera permissions', false],
  ['Network Error', false],
  ['Request failed with status code 500', false],
  ['Fetching the token failed: SERVICE_NOT_AVAILABLE', false],
  ['Error encountered while fetching Expo token: fetch failed', false],
  ['the request was odd', true],
  ['undefined is not a function', true],
  [undefined, true],
])('%s: reported %s', (message, reported) => {
  const sent = beforeSend(crash(), { originalException: message === undefined ? undefined : new Error(message) });
  expect(sent !== null).toBe(reported);
});

test('a report gives no secret away and keeps the rest', () => {
  const address = "https://api.test/users?password=it's-a secret&reason=other".replace(' ', '+');
  const sent = beforeSend(
    crash({
      message: 'Boom?',
      request: {
        url: address,
        query_string: 'password=secret',
        headers: { Authorization: 'Token secret', Accept: '*' },
      },
      breadcrumbs: [
        { type: 'http', data: { url: address, method: 'DELETE', status_code: 422 } },
        {
          category: 'console',
          message: `failed: ${address}`,
          data: { config: { headers: { authorization: 'secret' } } },
        },
      ],
    }),
    {},
  );
  expect(JSON.stringify(sent)).not.toMatch(/secret|it's/);
  expect(sent).toMatchObject({
    message: 'Boom?',
    request: { url: 'https://api.test/users', headers: { Accept: '*' } },
    breadcrumbs: [{ data: { url: 'https://api.test/users', method: 'DELETE', status_code: 422 } }, {}],
  });
});
