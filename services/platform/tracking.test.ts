import { AppState, type AppStateStatus } from 'react-native';
import { askTracking } from './tracking';

const mockAsk = jest.fn(async () => ({ granted: true }));
jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: mockAsk }));

test('an iPhone is asked once the app is active: before that, it would answer no by itself', async () => {
  jest.useFakeTimers();
  let change = (_: AppStateStatus) => {};
  AppState.currentState = 'background';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  const answer = askTracking();
  change('inactive');
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockAsk).not.toHaveBeenCalled();
  change('active');
  expect(await answer).toBe(true);
});
