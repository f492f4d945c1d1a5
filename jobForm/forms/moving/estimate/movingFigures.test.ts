import { testForms } from '../../../../testing/walkForm';
import type { InitialValues } from '../../../initialValues';
import { moving } from '../moving';

const home = { id: 5, address: '12 rue Mercière, 69002 Lyon', city_id: 3, property_type: 'other' } as const;
const removal: Partial<InitialValues> = {
  ...{ addresses: [home], address: home.address, address_id: 5, city_id: 3 },
  ...{ destination_address: home.address, destination_address_id: 5 },
  ...{ nh_specific: 15, nh_specific2: [1, 0, 3.75, 2000, 600], nh_specific3: 0 },
};

testForms(
  moving,
  [
    { version: 2, hours: 1.5, steps: 15, ids: [3014, 3018] },
    { version: 2, hours: 2, steps: 10, ids: [3003, 3004] },
    { version: 2, hours: 2, steps: 13, ids: [3020] },
  ],
  {
    3003: { nh_specific: 0, nh_specific2: [0, 0, 2, 1] },
    3004: { nh_specific: 4, nh_specific2: [0] },
    3014: removal,
    3018: removal,
    3020: { ...removal, destination_property_type: 'other', nh_specific: 1, vehicles: 'van' },
  },
);
