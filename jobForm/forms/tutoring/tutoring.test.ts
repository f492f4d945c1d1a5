import { testForms } from '../../../testing/walkForm';
import { tutoring } from './tutoring';

const lesson = { nh_specific: 0, nh_specific3: 0 };

testForms(
  tutoring,
  [{ version: 1, hours: 1.5, steps: 9, ids: Object.keys(tutoring).map(Number) }],
  Object.fromEntries(Object.keys(tutoring).map((id) => [id, lesson])),
);
