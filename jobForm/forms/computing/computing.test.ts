import { testForms } from '../../../testing/walkForm';
import { computing } from './computing';

testForms(
  computing,
  [
    { version: 1, hours: 2, steps: 8, ids: [6008, 6099] },
    { version: 1, hours: 2, steps: 9, ids: [6010] },
    { version: 1, hours: 5, steps: 8, ids: [6011] },
    { version: 1, hours: 9, steps: 9, ids: [6012] },
  ],
  {
    6010: { nh_specific: 'network' },
    6011: { nh_specific: 5 },
    6012: { nh_specific: 'full_checkup', options: { option: ['backup', 'sw_update'] } },
  },
);
