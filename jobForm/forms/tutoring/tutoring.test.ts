import { renderHook } from '@testing-library/react-native';
import { testForms } from '../../../testing/walkForm';
import { useCommonTitleAndDescription } from '../../steps/useCommonTitleAndDescription';
import { tutoring } from './tutoring';

const lesson = { nh_specific: 0, nh_specific3: 0 };

testForms(
  tutoring,
  [{ version: 1, hours: 1.5, steps: 9, ids: Object.keys(tutoring).map(Number) }],
  Object.fromEntries(Object.keys(tutoring).map((id) => [id, lesson])),
);

test('a request for lessons is first named after the subject alone', () => {
  const initialValues = { category: 10001 };
  const { result } = renderHook(() => useCommonTitleAndDescription({ initialValues, jobber: false }));
  expect(result.current.title).toBe('Mathématiques');
});
