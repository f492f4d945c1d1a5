import {
  Body14,
  Body16,
  Body18,
  Body20,
  Caption,
  Display,
  H1,
  H2,
  H3,
  H4,
  H5,
  Icon,
  type IconName,
  LargeNumber,
  LargeTitle,
  Smallest,
} from '@tornelo/tornelo-ui';
import { Box } from '../Box';

const styles = { LargeTitle, H1, H2, H3, H4, H5, Body20, Body18, Body16, Body14, Caption, Smallest };
const weights = ['regular', 'medium', 'semibold', 'bold'] as const;
const icons: IconName[] = ['home', 'bookmark', 'chat', 'user', 'plus', 'love-solid', 'star-solid', 'spinner'];
const sizes = ['xsmall', 'small', 'medium', 'large', 'xlarge'] as const;

export const texts = {
  ...Object.fromEntries(
    Object.entries(styles).map(([name, Text]) => [
      name,
      <Box key={name}>
        <Text>Un prestataire près de chez vous</Text>
      </Box>,
    ]),
  ),
  'Display, LargeNumber': (
    <Box>
      <Display>45,50 €</Display>
      <LargeNumber>45,50 €</LargeNumber>
    </Box>
  ),
  'Body16, weights': (
    <Box row>
      {weights.map((weight) => (
        <Body16 key={weight} fontWeight={weight}>
          {weight}
        </Body16>
      ))}
    </Box>
  ),
  Icon: (
    <Box row>
      {icons.map((name) => (
        <Icon key={name} name={name} size="xlarge" color="primary500" />
      ))}
    </Box>
  ),
  'Icon, rounded': (
    <Box row>
      {sizes.map((size) => (
        <Icon key={size} name="calendar" size={size} color="primary500" rounded roundColor="primary50" />
      ))}
    </Box>
  ),
};
