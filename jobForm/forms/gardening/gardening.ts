import { green } from './green';
import { lawn } from './lawn';
import { outdoors } from './outdoors';
import { plants } from './plants';

export const gardening = {
  ...lawn,
  ...green,
  ...plants,
  ...outdoors,
};
