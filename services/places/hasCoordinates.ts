import type { Location } from '../records';

/** A location may come without its coordinates. */
export const hasCoordinates = (location?: Location | null): location is Location =>
  Number.isFinite(location?.latitude) && Number.isFinite(location?.longitude);
