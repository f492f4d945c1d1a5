import { testForms } from '../../../testing/walkForm';
import { cleaning } from './cleaning';

testForms(
  cleaning,
  [
    { version: 1, hours: 1, steps: 8, ids: [4018, 4019] },
    { version: 1, hours: 1.5, steps: 8, ids: [4020, 4021] },
    { version: 1, hours: 2, steps: 8, ids: [4022, 4023, 4024, 4025, 4026, 4027, 4028, 4029, 4099, 4100, 4101, 4102] },
    { version: 1, hours: 2, steps: 9, ids: [4008] },
    { version: 1, hours: 3, steps: 8, ids: [4013, 4015, 4016, 4017] },
    { version: 1, hours: 3, steps: 9, ids: [4010] },
    { version: 1, hours: 4, steps: 8, ids: [4011, 4012] },
    { version: 1, hours: 6, steps: 8, ids: [4014] },
    { version: 1.1, hours: 2, steps: 9, ids: [4001] },
    { version: 1.1, hours: 2.5, steps: 8, ids: [4003, 4009] },
  ],
  {
    4008: { nh_specific: 2 },
    4010: { nh_specific: 3 },
  },
);
