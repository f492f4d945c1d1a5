import { render, screen } from '@testing-library/react-native';
import { loadAsync } from 'expo-font';
import { StyleSheet } from 'react-native';
import { Html } from './Html';

jest.mock('expo-font', () => ({ loadAsync: jest.fn(async () => {}) }));

test('words in italics are set in fonts that were loaded for them', async () => {
  render(<Html value="<p><em>Touchez</em> puis <strong><em>Modifier</em></strong></p>" />);
  const words = [await screen.findByText('Touchez'), screen.getByText('Modifier')];
  const fonts = words.map(({ props }) => StyleSheet.flatten(props.style).fontFamily);
  expect(Object.keys(jest.mocked(loadAsync).mock.calls[0]![0])).toEqual(fonts);
});
