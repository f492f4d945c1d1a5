import { fireEvent, render, screen } from '@testing-library/react-native';
import { loadI18n } from '../../../services/localizer';
import { CostBreakdown } from './CostBreakdown';

beforeAll(loadI18n);

const amounts = () =>
  screen.getAllByText(/^-?[\d,]+\s€$/).map(({ props }) => String(props.children).replace(/\s€/, ''));

test.each([
  [
    'a declared salary',
    { rate: 12, charges: { employer_part: 50, employee_part: 30, deduction: 20 } },
    ['120', '80', '30', '50', '-20', '180', '90'],
  ],
  [
    'sums to the cent, and parts that are missing',
    { rate: 12.1, hours: 3, charges: { employer_part: 0.75 } },
    ['36,30', '0,75', '0', '0,75', '0', '37,05', '18,53'],
  ],
  [
    "the server's own figures",
    { rate: 12, charges: {}, salary: 110, total: 150 },
    ['110', '0', '0', '0', '0', '150', '75'],
  ],
])('%s', (_, cost, expected) => {
  render(<CostBreakdown frequency="weekly" firstName="Rosa" hours={10} {...cost} />);
  expect(screen.queryByText('Charges patronales')).toBeNull();
  fireEvent.press(screen.getByText('Voir plus'));
  expect(amounts()).toEqual(expected);
});
