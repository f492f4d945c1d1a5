import { testForms } from '../../../testing/walkForm';
import { homeHelp } from './homeHelp';

testForms(homeHelp, [
  { version: 1, hours: 1, steps: 8, ids: [7014, 7017, 7022] },
  { version: 1, hours: 1.5, steps: 8, ids: [7020] },
  { version: 1, hours: 2, steps: 8, ids: [7015, 7018, 7019, 7099] },
  { version: 1, hours: 2, steps: 10, ids: [7016, 7021] },
]);
