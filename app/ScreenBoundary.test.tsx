import { screen } from '@testing-library/react-native';
import { get } from '../requests/Api';
import type { JobList } from '../store/actions/jobs';
import { openRoutes, openScreen, press, server, settled } from '../testing/openScreen';

/** A request's page after an answer that it can't draw. */
const crash = async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const [job] = (await get<JobList>('/jobs')).data.data.active_jobs;
  await server.control('answer', { path: `/jobs/${job!.id}`, data: { title: { fr: 'Une armoire' } } });
  await openScreen('MyJobDetails', { jobId: job!.id });
  await screen.findByText(/Cette page n'a pas pu s'ouvrir/);
  return job!;
};

test('trying again after a crash starts from a new answer, not from the kept one', async () => {
  const { title } = await crash();
  await press('Réessayer');
  await settled();
  expect(await screen.findAllByText(title)).not.toHaveLength(0);
});

test('a screen that has crashed can be left', async () => {
  await crash();
  await press('Retour');
  expect(openRoutes()).toEqual(['Main']);
});
