import { clearCache, useCache } from './useCache';

test('an action runs once in its time, and again after a sign-out', () => {
  jest.useFakeTimers();
  const ran: string[] = [];
  const run = (key: string) => useCache({ key, duration: 60_000, action: () => void ran.push(key) });
  run('card');
  jest.advanceTimersByTime(59_999);
  run('card');
  run('tickets');
  expect(ran).toEqual(['card', 'tickets']);
  jest.advanceTimersByTime(1);
  run('card');
  clearCache();
  run('card');
  expect(ran).toEqual(['card', 'tickets', 'card', 'card']);
});
