import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';
import { loadI18n } from '../services/localizer';
import { ReinsuranceCarousel } from './ReinsuranceCarousel';

const { width } = Dimensions.get('window');
const scrollTo = (page: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x: page * width } } });
const canTurn = () => screen.getAllByRole('button').map(({ props }) => !props.accessibilityState?.disabled);

beforeAll(loadI18n);

test('the arrows know where they lead, however far the pages have moved, until a finger turns them back', () => {
  render(<ReinsuranceCarousel />);
  const press = () => fireEvent.press(screen.getAllByRole('button')[1]!);
  press();
  scrollTo(0.01);
  expect(canTurn()).toEqual([true, true]);
  press();
  scrollTo(0.4);
  scrollTo(1.2);
  expect(canTurn()).toEqual([true, false]);
  scrollTo(0.9);
  expect(canTurn()).toEqual([true, true]);
  scrollTo(0);
  expect(canTurn()).toEqual([false, true]);
});
