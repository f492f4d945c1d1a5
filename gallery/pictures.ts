import careful from '../marketplace/pictures/badges/careful.png';
import fast from '../marketplace/pictures/badges/fast.png';
import kind from '../marketplace/pictures/badges/kind.png';
import punctual from '../marketplace/pictures/badges/punctual.png';
import inesFace from '../marketplace/pictures/people/1.png';
import julieFace from '../marketplace/pictures/people/2.png';
import roseFace from '../marketplace/pictures/people/3.png';
import samiaFace from '../marketplace/pictures/people/4.png';

/** An asset's address, as a server would send it. */
export const addressOf = (asset: number) =>
  new URL(String(asset), globalThis.location?.href ?? 'https://kavoro.test').href;

export const ines = addressOf(inesFace);
export const julie = addressOf(julieFace);
export const rose = addressOf(roseFace);
export const samia = addressOf(samiaFace);

export const compliments = Object.entries({
  Ponctuel: punctual,
  'Efficace et soigneux': fast,
  'De bonne humeur, toujours et partout': kind,
  'Travail soigné': careful,
}).map(([title, picture]) => ({ title, image: addressOf(picture) }));
