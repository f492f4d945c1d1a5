import { testForms } from '../../../testing/walkForm';
import { children } from './children';

testForms(children, [{ version: 1.1, hours: 4, steps: 6, ids: [9001, 9002] }]);
