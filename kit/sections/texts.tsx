import {
  Body14,
  Body16,
  Body18,
  Body20,
  Caption,
  H1,
  H2,
  H3,
  H4,
  H5,
  Icon,
  type IconName,
  LargeTitle,
  Smallest,
} from '@tornelo/tornelo-ui';
import { View } from 'react-native';

const styles = { LargeTitle, H1, H2, H3, H4, H5, Body20, Body18, Body16, Body14, Caption, Smallest };
const weights = ['regular', 'medium', 'semibold', 'bold'] as const;
const icons: IconName[] = ['home', 'bookmark', 'chat', 'user', 'plus', 'love-solid', 'star-solid', 'spinner'];

export const texts = {
  ...Object.fromEntries(
    Object.entries(styles).map(([name, Text]) => [name, <Text key={name}>Un prestataire près de chez vous</Text>]),
  ),
  weights: weights.map((weight) => (
    <Body16 key={weight} fontWeight={weight}>
      {weight}
    </Body16>
  )),
  icons: (
    <View style={{ flexDirection: 'row', gap: 12, padding: 16 }}>
      {icons.map((name) => (
        <Icon key={name} name={name} size="xlarge" color="primary500" />
      ))}
    </View>
  ),
};
