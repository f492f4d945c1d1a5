import largeTruck from '../../assets/logos/large_truck.png';
import largeVan from '../../assets/logos/large_van.png';
import pickup from '../../assets/logos/pickup.png';
import smallTruck from '../../assets/logos/small_truck.png';
import smallVan from '../../assets/logos/small_van.png';
import van from '../../assets/logos/van.png';

export const VEHICLES_LOGOS = {
  pickup,
  van,
  small_van: smallVan,
  large_van: largeVan,
  small_truck: smallTruck,
  large_truck: largeTruck,
};
