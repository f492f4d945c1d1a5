import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { MultipleTagSelector } from './MultipleTagSelector';
import { SelectableBlock } from './SelectableBlock';

const days = ['Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi'].map((label, value) => ({ label, value }));

test.each([
  ['Horizontal', SelectableBlock.Horizontal, 2],
  ['Horizontal, scrolling', SelectableBlock.Horizontal, 6],
  ['Vertical', SelectableBlock.Vertical, 6],
])('SelectableBlock.%s hands out the pressed value, also of the chosen chip', (_, Block, count) => {
  const onChange = jest.fn();
  render(<Block title="Jour" values={days.slice(0, count)} value={0} onChange={onChange} />);
  screen.getByRole('radio', { name: 'Lundi', checked: true });
  fireEvent.press(screen.getByRole('radio', { name: 'Mardi' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Lundi' }));
  expect(onChange.mock.calls).toEqual([[1], [0]]);
});

test('tags closed one after the other all stay away', () => {
  const Form = () => {
    const [chosen, choose] = useState([2, 0, 1]);
    return (
      <MultipleTagSelector
        options={days}
        values={chosen}
        onChange={(day) => choose(chosen.includes(day) ? chosen.filter((other) => other !== day) : [...chosen, day])}
        placeholder="Aucun jour"
      />
    );
  };
  render(<Form />);
  const tags = () => screen.queryAllByText(/di$/).map(({ props }) => props.children);
  expect(tags()).toEqual(['Lundi', 'Mardi', 'Mercredi']);
  for (const day of ['Mardi', 'Lundi', 'Mercredi']) {
    fireEvent.press(screen.getByRole('button', { name: new RegExp(`${day}$`) }));
  }
  expect(tags()).toEqual([]);
  screen.getByText('Aucun jour');
});
