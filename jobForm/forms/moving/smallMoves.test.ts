import { testForms } from '../../../testing/walkForm';
import { smallMoves } from './smallMoves';

testForms(
  smallMoves,
  [
    { version: 1, hours: 1, steps: 8, ids: [3016, 3017] },
    { version: 1, hours: 2, steps: 10, ids: [3019] },
    { version: 1, hours: 3, steps: 9, ids: [3015] },
    { version: 2.2, hours: 4, steps: 10, button: 'next', ids: [3099] },
  ],
  {
    3016: { nh_specific: 0.1 },
    3017: { nh_specific: 0 },
    3099: { nh_specific3: 1 },
  },
);
