import { distanceCalculator } from './distance';

test('kilometres between two places', () => {
  const paris = { latitude: 48.8566, longitude: 2.3522 };
  expect(distanceCalculator(paris, { ...paris })).toBe(0);
  expect(distanceCalculator(paris, { ...paris, latitude: 49.8566 })).toBeCloseTo(111.18957696, 5);
});
