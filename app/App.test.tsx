import { act, render, screen } from '@testing-library/react-native';
import { press } from '../testing/openScreen';
import { dispatch } from '../testing/signIn';
import { App } from './App';

jest.mock('../services/platform/mouseDrag');
jest.mock('../services/platform/pageScroll');

test('a crash outside every screen leaves a page from which the app starts again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  render(<App />);
  await screen.findByRole('tab', { name: 'Accueil' });

  act(() => dispatch({ type: 'DISPATCH_ERROR_RESULT', error: { no: 'text' } as never }));
  expect(screen.queryByRole('tab')).toBeNull();
  await press('Réessayer');
  await screen.findByRole('tab', { name: 'Accueil' });
});
