import { fireEvent, render, screen } from '@testing-library/react-native';
import { JOBBERS, publicJobber } from '../../../marketplace/jobbers/jobbers';
import { loadI18n } from '../../../services/localizer';
import type { Jobber } from '../../../store/actions/jobber';
import { FormSelectJobber } from './FormSelectJobber';

const [first, second, invited] = JOBBERS.map(publicJobber) as [Jobber, Jobber, Jobber];
const jobbers = [first, second, { ...invited, external: true }];
const choose = jest.fn();

const show = (selectedJobber?: Jobber | false) =>
  render(<FormSelectJobber jobbers={jobbers} selectedJobber={selectedJobber} onChange={choose} />);
const marked = () => screen.getAllByRole('radio').map(({ props }) => props.accessibilityState.checked);

beforeAll(loadI18n);

test.each<[string, Jobber | false | undefined, boolean[]]>([
  ['no answer yet', undefined, [false, false, false, false]],
  ['nobody in particular', false, [true, false, false, false]],
  // A draft brings back a record of its own.
  ['a former jobber', { ...second }, [false, false, true, false]],
])('%s marks its row alone', (_, selected, rows) => {
  show(selected);
  expect(marked()).toEqual(rows);
});

test('a press chooses everybody or one jobber, also an invited one', () => {
  show();
  for (const name of ["Non merci, c'est pour tout le monde", first.first_name, invited.first_name]) {
    fireEvent.press(screen.getByText(name));
  }
  expect(choose.mock.calls).toEqual([[false], [first], [jobbers[2]]]);
});
