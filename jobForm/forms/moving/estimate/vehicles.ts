import { getVolumeFromSurface } from './homeVolume';

/** What each vehicle holds, in whole cubic metres, from the smallest on. */
const VEHICLES_RANGES = {
  pickup: [0, 4],
  van: [5, 9],
  small_van: [10, 15],
  large_van: [16, 20],
  small_truck: [21, 29],
  large_truck: [30, 9999],
} as const;

export type VehicleSize = keyof typeof VEHICLES_RANGES;
export const VEHICLES = Object.keys(VEHICLES_RANGES) as VehicleSize[];

/** The vehicle that moves a home in one trip. */
export const getRecommendedVehicle = (surface: number | null, furniture: number | null): VehicleSize => {
  if (!surface || !furniture) return 'pickup';
  const volume = Math.ceil(getVolumeFromSurface(surface, furniture));
  const holds = (id: VehicleSize) => {
    const [least, most] = VEHICLES_RANGES[id];
    return least <= volume && volume <= most;
  };
  return VEHICLES.find(holds)!;
};
