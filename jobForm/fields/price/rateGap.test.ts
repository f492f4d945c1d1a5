import { rateGap } from './rateGap';

test.each([
  [13, 12, 0.083],
  [15, 12, 0.25],
  [12, 12, 0],
  [18, 20, -0.1],
  [12, 0, 0],
  [12, undefined, 0],
])('%s against %s is %s off', (rate, recommended, gap) => {
  expect(rateGap(rate, recommended)).toBe(gap);
});
