import { Linking } from 'react-native';
import { startLink } from './startLink';

test.each([
  ['counts, however busy the phone is', 2000, 'tnl://cesu'],
  ['holds the start back for 3 seconds at most', 60_000, null],
])('a late link %s', async (_, delay, expected) => {
  jest.useFakeTimers();
  jest.spyOn(Linking, 'getInitialURL').mockReturnValue(new Promise((tell) => setTimeout(tell, delay, 'tnl://cesu')));
  const link = startLink();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await link).toBe(expected);
});
