import { distanceCalculator } from '../../services/places/distance';
import { hasCoordinates } from '../../services/places/hasCoordinates';
import type { Location } from '../../services/records';

export interface Located {
  location?: Location | null;
}

const HOUR = 3600;
/** The duration of a drive, by its maximum distance in kilometres. */
const DRIVES = [
  { upTo: 25, duration: HOUR / 2 },
  { upTo: 50, duration: HOUR },
  { upTo: 100, duration: 2 * HOUR },
];

/** Estimates a drive from the straight-line distance; 0 when a location is unknown. */
export const calDistanceDuration = (from?: Located | null, to?: Located | null) => {
  if (!hasCoordinates(from?.location) || !hasCoordinates(to?.location)) return 0;
  const kilometres = distanceCalculator(from.location, to.location);
  const short = DRIVES.find(({ upTo }) => kilometres <= upTo);
  return {
    distance_in_meters: kilometres * 1000,
    duration_in_seconds: short?.duration ?? (kilometres / 100 + 1) * HOUR,
  };
};
