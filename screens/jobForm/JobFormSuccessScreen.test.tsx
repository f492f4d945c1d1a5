import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { MapView } from '../../components/map/MapView';
import { loadI18n } from '../../services/localizer';
import * as navigation from '../../services/navigation';
import { store } from '../../store/store';
import { dispatch } from '../../testing/signIn';
import { JobFormSuccessScreen } from './JobFormSuccessScreen';

jest.mock('../../components/map/MapView', () => ({ MapView: jest.fn(() => null) }));

type Params = ComponentProps<typeof JobFormSuccessScreen>['route']['params'];
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
beforeEach(async () => {
  await loadI18n();
  dispatch({ type: 'LOGOUT_RESULT' });
});

const show = async (params?: Params) => {
  render(
    <Provider store={store}>
      <JobFormSuccessScreen route={{ params }} />
    </Provider>,
  );
  await act(async () => {});
};

test.each<[string, Params, string | RegExp | undefined]>([
  ['how soon offers come', { averageTime: '10 minutes', firstName: 'Julie' }, /dans environ 10 minutes 🎉/],
  ['who alone has got it', { averageTime: '', firstName: 'Julie' }, /exclusivement pour Julie/],
  ['nothing that nobody knows', {}, undefined],
])('the page tells %s', async (_, params, prospect) => {
  await show(params);
  expect(screen.getByText('Félicitations, votre demande est en ligne !')).toBeTruthy();
  if (prospect) expect(screen.getByText(prospect)).toBeTruthy();
  else expect(screen.queryByText(/Vous recevrez|exclusivement/)).toBeNull();
});

test('a place without coordinates is not looked for on the map', async () => {
  await show({ location: { latitude: null, longitude: null } as never });
  expect(jest.mocked(MapView).mock.lastCall?.[0].center).toBeNull();
});

test('it greets by name and leads to the request, though the map never gets ready', async () => {
  dispatch({ type: 'EDIT_FIRST_NAME_RESULT', firstName: 'Camille' });
  await show({ jobId: 5, jobName: 'Étagères', location: null });
  expect(screen.getByText('Félicitations Camille, votre demande est en ligne !')).toBeTruthy();
  fireEvent.press(screen.getByText('Voir ma demande'));
  expect(navigate.mock.calls).toEqual([
    ['Jobs'],
    ['MyJobDetails', { jobId: 5, jobName: 'Étagères', askForNotification: true }],
  ]);
});
