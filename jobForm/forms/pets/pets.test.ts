import { testForms } from '../../../testing/walkForm';
import { pets } from './pets';

testForms(pets, [{ version: 1, hours: 3, steps: 8, ids: [5006, 5007, 5008, 5009] }], {
  5006: { nh_specific: 'poster_home', end_date: '2027-03-14' },
  5007: { nh_specific: 'visits', nh_specific3: 3, end_date: '2027-03-14' },
  5008: { nh_specific: 2, end_date: '2027-03-15' },
  5009: { nh_specific: 'jobber_home', end_date: '2027-03-15' },
});
