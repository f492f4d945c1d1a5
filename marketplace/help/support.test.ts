import { isTab, routes } from '../../services/routes';
import { DAY } from '../server/calendar';
import { postAndWait } from '../testing/testBooking';
import { testCustomer } from '../testing/testCustomer';
import { helpCentre } from './helpCentre';

test('customer service answers, and a question left alone is settled', async () => {
  const { ask, send, skip, marketplace } = await testCustomer({});
  const file = new FormData();
  file.append('attachment', new Blob(['a scratch'], { type: 'image/png' }), 'parquet.png');
  const { token } = await ask('POST /contact/add_attachment', file);
  const question = { subject: 'damage_malfunction', body: 'Le parquet est rayé.\n<b>Que faire ?</b>' };
  expect((await send('POST /contact', { ...question, uploads: ['lost'] })).status).toBe(422);
  await ask('POST /contact', { ...question, uploads: [token] });

  const [{ id, last_message }] = (await ask('GET /contact')).tickets_opened;
  expect(last_message).toBe(null);
  await skip(10);
  expect((await ask('GET /contact')).tickets_opened).toMatchObject([
    { unread_messages: 1, last_message: { body: expect.stringContaining('Bonjour Léa') } },
  ]);
  expect((await ask('GET /users/counters')).total_unread_ticket_messages).toBe(1);

  const { comments } = await ask(`GET /contact/${id}`);
  expect(comments).toMatchObject([
    { first_name: 'Léa', html_body: 'Le parquet est rayé.<br>&lt;b&gt;Que faire ?&lt;/b&gt;' },
    { attachments: [{ file_url: expect.stringContaining('.pdf') }] },
  ]);
  expect(await (await marketplace.request(comments[0].attachments[0].file_url)).text()).toBe('a scratch');
  expect((await ask('GET /users/counters')).total_unread_ticket_messages).toBe(0);

  await skip(5 * DAY);
  expect((await ask('GET /contact')).tickets_closed).toMatchObject([{ id }]);
  const reply = () => send(`POST /contact/${id}/create_message`, { body: 'Encore une question' });
  expect((await reply()).body.data).toMatchObject({ status: 'open', comments: { length: 3 } });
  await skip(30 * DAY);
  expect((await reply()).status).toBe(422);
});

test.each(['fr', 'ch', 'nl'] as const)('every link of the help centre leads somewhere in %s', (country) => {
  const centre = helpCentre({ country, company: null }, 'https://site.test');
  const { dictionary } = centre;
  const entries = Object.values(dictionary);
  const listed = entries.flatMap(({ sections_zendesk_ids = [], articles_zendesk_ids = [] }) => [
    ...sections_zendesk_ids,
    ...articles_zendesk_ids,
  ]);
  for (const id of [...centre.categories_zendesk_ids, ...centre.promoted_articles_ids, ...listed]) {
    expect([id, dictionary[id]?.name]).toEqual([id, expect.stringMatching(/./)]);
  }
  const opens: Record<string, (target: string) => boolean> = {
    route: (target) => isTab(target) || target in routes,
    article: (target) => Boolean(dictionary[target]?.body),
    site: (target) => /^https:\/\/site\.test\/(assurance|credit-impot)$/.test(target),
  };
  for (const { body = '' } of entries) {
    for (const [, kind = '', target = ''] of body.matchAll(/href="(\w+)\/([^"]+)"/g)) {
      expect([kind, target, opens[kind]?.(target)]).toEqual([kind, target, true]);
    }
  }
});

test('a visitor reads the help centre in the language of the app, a customer finds their jobs there', async () => {
  const { marketplace, ask, send } = await testCustomer();
  const headers = { 'Api-token': 'test', 'Api-version': '42.0.0.0' };
  const visitor = (await (await marketplace.request('/faq?country=nl', { headers })).json()).data;
  expect(visitor).toMatchObject({ active_jobs: null, dictionary: { 360002758779: { name: 'Mijn account' } } });

  const { active_jobs, promoted_articles_ids, dictionary } = await ask('GET /faq');
  const [{ id, title }] = active_jobs;
  const forJob = await ask(`GET /faq/${id}/for_job`);
  expect([forJob.title, dictionary[forJob.articles_zendesk_ids[0]].body]).toEqual([title, expect.any(String)]);
  await ask(`POST /faq/articles/${promoted_articles_ids[0]}/upvote`);
  expect((await send('POST /faq/articles/12/downvote')).status).toBe(422);
});

test('a page offers only articles of the customer’s own help centre, under their names there', async () => {
  const customer = await testCustomer({ address_country: 'nl' });
  const [{ id }] = (await postAndWait(customer, { address_name: 'Oudegracht 112, 3511 AW Utrecht' })).pending_offers;
  const { dictionary } = await customer.ask('GET /faq');
  const { faq_articles } = await customer.ask(`GET /offers/${id}`);
  const { zendesk_articles } = await customer.ask('GET /referrals');
  const offered = [...faq_articles, ...zendesk_articles];
  expect(offered).toHaveLength(5);
  for (const { zendesk_id, name, title } of offered) expect(name ?? title).toBe(dictionary[zendesk_id]?.name);
});
