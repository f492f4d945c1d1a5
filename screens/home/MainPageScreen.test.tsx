import { act, fireEvent, screen } from '@testing-library/react-native';
import { keepDraft, readDraft } from '../../jobForm/requestInProgress';
import { setClock } from '../../services/clock';
import { getCurrentRoute, goBack } from '../../services/navigation';
import type { JobRequest } from '../../store/actions/jobRequest';
import { openScreen, settled } from '../../testing/openScreen';

const left = { category: 1037, title: 'Une chaise cassée', date: '2027-03-12', end_date: '2027-03-14' } as JobRequest;

const open = async (request: Partial<JobRequest>) => {
  await keepDraft({ ...left, ...request });
  await openScreen('Home');
};

beforeEach(() => setClock('2027-03-12T10:00'));
afterEach(() => setClock());

test.each([
  ['with its dates', {}, { date: '2027-03-12', end_date: '2027-03-14' }],
  ['without the days that have passed', { date: '2027-03-11' }, { date: null, end_date: null }],
])('an unfinished request goes on %s, and stays kept', async (_, request, dates) => {
  await open(request);
  screen.getByText('Terminez votre demande "Une chaise cassée"');
  fireEvent.press(screen.getByText('Reprendre'));
  expect(getCurrentRoute()).toMatchObject({
    name: 'JobFormBeta',
    params: { categoryId: 1037, savedData: { title: 'Une chaise cassée', ...dates } },
  });
  expect(await readDraft()).toMatchObject(request);
});

test('what was left while the form was open shows on coming back, and can be thrown away', async () => {
  await open({ title: '' });
  screen.getByText('Terminez votre demande "Petites réparations"');
  fireEvent.press(screen.getByText('Reprendre'));
  await keepDraft({ ...left, title: 'Deux chaises' });
  act(goBack);
  await settled();
  screen.getByText('Terminez votre demande "Deux chaises"');

  fireEvent.press(screen.getByRole('button', { name: 'Supprimer' }));
  expect(screen.queryByText('Reprendre')).toBeNull();
  expect(await readDraft()).toBeNull();
});
