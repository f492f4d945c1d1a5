import { articleSearch, articlesOf } from './entries';

const articles = articlesOf({
  a: { zendesk_id: 1, name: 'Dégât des eaux', body: '<p>Coupez tout.</p>' },
  b: { zendesk_id: 2, name: 'Panne', body: '<p>ÉLECTRICITÉ et eau</p>' },
  c: { zendesk_id: 3, name: 'Paiement', body: '<p>Par carte.</p>' },
  d: { zendesk_id: 4, name: 'Eau et électricité', articles_zendesk_ids: [1, 2] },
});

test.each([
  ['eau Electricite', [2, 1]],
  ['DÉGAT', [1]],
  ['carte ', [3, 1, 2]],
  ['jardin', []],
])('"%s" finds %j', (query, ids) => {
  expect(articleSearch(articles)(query).map(({ zendesk_id }) => zendesk_id)).toEqual(ids);
});
