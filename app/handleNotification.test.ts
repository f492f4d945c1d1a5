import { init } from '../requests/init';
import { openAbove } from '../services/navigation';
import { store } from '../store/store';
import { connectMarketplace } from '../testing/marketplace';
import { handleNotification } from './handleNotification';

jest.mock('../services/navigation', () => ({
  ...jest.requireActual('../services/navigation'),
  openAbove: jest.fn(),
  whenReady: (run: () => void) => run(),
}));

beforeAll(() => store.dispatch(init()));

test.each([401, 404])('a marketing push opens its page even when the report of it is refused (%d)', async (status) => {
  jest.mocked(openAbove).mockClear();
  const server = connectMarketplace();
  await server.control('fail', { path: '/marketing_pushes/9/open', status });
  handleNotification({ data: { marketing_push_id: 9, redirection: 'wallet' } });
  await server.settled();
  expect(server.sent).toMatchObject([{ method: 'PUT', path: '/marketing_pushes/9/open' }]);
  expect(jest.mocked(openAbove).mock.calls).toEqual([['MyWallet', {}]]);
});
