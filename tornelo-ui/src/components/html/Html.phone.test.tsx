import { render, screen } from '@testing-library/react-native';
import { Html } from './Html';

test('words in italics are set in a font that phones can slant, and stay bold', async () => {
  render(<Html value="<p><em>Touchez</em> puis <strong><em>Modifier</em></strong></p>" />);
  const slanted = { fontStyle: 'italic', fontFamily: 'system-ui' } as const;
  expect(await screen.findByText('Touchez')).toHaveStyle({ ...slanted, fontWeight: 'normal' });
  expect(screen.getByText('Modifier')).toHaveStyle({ ...slanted, fontWeight: 'bold' });
});
