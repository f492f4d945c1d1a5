interface Place {
  latitude: number;
  longitude: number;
}

const KILOMETRES_PER_DEGREE = 60 * 1.1515 * 1.609344;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres between two places as the crow flies. */
export const distanceCalculator = (a: Place, b: Place) => {
  if (a.latitude === b.latitude && a.longitude === b.longitude) return 0;
  const [from, to] = [radians(a.latitude), radians(b.latitude)];
  const cosine =
    Math.sin(from) * Math.sin(to) + Math.cos(from) * Math.cos(to) * Math.cos(radians(a.longitude - b.longitude));
  // Rounding can push the cosine above 1, where `acos` gives NaN.
  return (Math.acos(Math.min(cosine, 1)) * 180 * KILOMETRES_PER_DEGREE) / Math.PI;
};
