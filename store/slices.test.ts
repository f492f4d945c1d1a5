import { combineReducers } from '@reduxjs/toolkit';
import { reducersOf, slicesOf } from './slices';

const reduce = combineReducers(reducersOf(slicesOf({})));
const empty = reduce(undefined, { type: 'START' });
const after = (...actions: { type: string; [field: string]: unknown }[]) => actions.reduce(reduce, empty);
const answer = (type: string, data: object) => ({ type: `${type}_RESULT`, result: { data: { data } } });

test.each([{}, { discussions: { 7: { id: 7, messages: [null] } } }])(
  'a stored slice that can’t be read starts empty, and the others come back: %j',
  (discussions) => {
    const state = after({ type: 'RESTORE', stored: { discussions, profile: { firstName: 'Camille' } } });
    expect(state.discussions).toEqual(empty.discussions);
    expect(state.profile.firstName).toBe('Camille');
  },
);

test('what no list names any more is not read back, but for a conversation with an unsent message', () => {
  const stored = after(
    answer('GET_JOBS', { active_jobs: [{ id: 1, job_item_long: { id: 1 } }], done_jobs: [{ id: 2 }] }),
    ...[2, 3].flatMap((id) => [answer('GET_JOB_DETAILS', { id }), { ...answer('GET_COMMENTS', {}), jobId: id }]),
    answer('GET_DISCUSSIONS', { discussions: [{ id: 4 }], archived_discussions: [{ id: 5 }] }),
    ...[6, 7].map((id) => answer('GET_MESSAGES', { id, messages: [{ id: 1 }] })),
    { type: 'ADD_MESSAGES', jobId: 7, message: { tmpMessageId: 1 } },
  );
  const { jobs, discussions } = after({ type: 'RESTORE', stored });
  const kept = [jobs.details, jobs.comments, discussions.discussions].map(Object.keys);
  expect(kept).toEqual([['1', '2'], ['2'], ['4', '5', '7']]);
});

test('slices that were stored without their lists come back', () => {
  const unsent = { id: 7, messages: [{ tmpMessageId: 1 }] };
  const { jobs, discussions } = after({
    type: 'RESTORE',
    stored: { jobs: { cross_sells: { categories: [] } }, discussions: { discussions: { 7: unsent } } },
  });
  expect(jobs).toEqual({ ...empty.jobs, cross_sells: { categories: [] } });
  expect(Object.keys(discussions.discussions)).toEqual(['7']);
});

test('lists that are absent or null enter the slices empty', () => {
  const { jobs, discussions } = after(
    answer('GET_JOBS', { active_jobs: null }),
    answer('GET_JOB_DETAILS', { id: 77, photos: null, pending_offers: [{ id: 1 }, null] }),
    answer('GET_MESSAGES', { id: 7, messages: [null] }),
  );
  expect(jobs).toMatchObject({ active: [], done: { data: [] } });
  expect(jobs.details[77]).toEqual({
    id: 77,
    photos: [],
    informations: [],
    pending_offers: [{ id: 1, offer_badges: [] }],
    accepted_offers: [],
  });
  expect(discussions.discussions[7]).toMatchObject({ users: [], messages: [] });
});

test('an employment keeps the means of payment that its settings leave out', () => {
  const { direct } = after(
    { ...answer('GET_KAVORO_DIRECT_RELATION_DATA', { payment_methods: ['iban'] }), relationId: 7 },
    { ...answer('GET_MANAGE_RELATION_INFOS', { nb_hours: 4 }), relationId: 7 },
  );
  expect(direct.dictionary[7]).toMatchObject({ payment_methods: ['iban'], nb_hours: 4 });
});

test('dropping the server’s data leaves what the customer wrote', () => {
  const { jobs, discussions, direct } = after(
    answer('GET_JOB_DETAILS', { id: 77 }),
    answer('GET_MESSAGES', { id: 6, messages: [{ id: 1 }] }),
    answer('GET_MESSAGES', { id: 7, messages: [{ id: 2 }] }),
    { type: 'ADD_MESSAGES', jobId: 7, message: { tmpMessageId: 1 } },
    { type: 'SAVE_KAVORO_DIRECT_FLOW_DATA', data: { price: 15 } },
    { type: 'DROP_SERVER_DATA' },
  );
  expect(jobs).toEqual(empty.jobs);
  expect(Object.values(discussions.discussions)).toMatchObject([{ id: 7, messages: [{ tmpMessageId: 1 }] }]);
  expect(direct.flow.price).toBe(15);
});
