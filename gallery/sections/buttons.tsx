import {
  Badge,
  Body16,
  Button,
  ButtonV2,
  colors,
  type IconName,
  RoundButton,
  spacing,
  Touchable,
} from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Box } from '../Box';

const press = () => {};

const sizes = ['XSmall', 'Small', 'Medium', 'Large'] as const;
const types = ['primary', 'secondary', 'tertiary', 'minimal'] as const;
const roundSizes = ['small', 'medium', 'header', 'large', 'xlarge'] as const;
const roundIcons: IconName[] = ['arrow-left', 'times', 'search', 'bell', 'plus'];

const everySize = (props: ComponentProps<typeof ButtonV2.Small>) => (
  <Box row>
    {sizes.map((size) => {
      const Member = ButtonV2[size];
      return <Member key={size} title={size} onPress={press} {...props} />;
    })}
  </Box>
);

export const buttons = {
  ...Object.fromEntries(types.map((type) => [`ButtonV2, ${type}`, everySize({ type })])),
  'ButtonV2, icon': everySize({ icon: 'calendar', type: 'tertiary' }),
  'ButtonV2, pill': everySize({
    icon: 'search',
    title: undefined,
    shape: 'pill',
    type: 'secondary',
    override: { Badge: { show: true } },
  }),
  'ButtonV2, disabled, loading': (
    <Box row>
      <ButtonV2.Medium title="Continuer" disabled onPress={press} />
      <ButtonV2.Medium title="Continuer" loading onPress={press} />
      <ButtonV2.Medium title="Continuer" icon="check" type="secondary" loading onPress={press} />
    </Box>
  ),
  'ButtonV2, block': (
    <Box>
      <ButtonV2.Large block title="Envoyer ma demande" onPress={press} />
      <ButtonV2.Large
        block
        title="Un titre bien trop long pour tenir sur une seule ligne"
        icon="gift"
        onPress={press}
      />
    </Box>
  ),
  'ButtonV2, docked': (
    <View style={{ height: 120, backgroundColor: colors.gray50 }}>
      <ButtonV2.Large docked title="Voir la carte" icon="map-marker" onPress={press} />
    </View>
  ),
  'Button, solid': (
    <Box>
      <Button title="Réserver" onPress={press} />
      <Button title="Petit" size="small" icon="check" onPress={press} />
      <Button title="Supprimer" color="danger500" icon="trash" rightIcon="angle-right" notifications onPress={press} />
      <Button title="Chargement" loading onPress={press} />
      <Button title="Indisponible" disabled onPress={press} />
      <Button title="Un titre bien trop long pour tenir sur une seule ligne" onPress={press} />
    </Box>
  ),
  'Button, outline, link': (
    <Box>
      <Button type="outline" titleColor="primary500" title="Modifier" icon="edit" onPress={press} />
      <Button type="outline" titleColor="body" size="apple" title="Continuer avec Apple" icon="apple" onPress={press} />
      <Button type="link" titleColor="primary500" title="Mot de passe oublié ?" onPress={press} />
    </Box>
  ),
  'Button, in a row': (
    <Box row>
      <Button size="xsmall" title="Oui" width="large" onPress={press} />
      <Button size="xsmall" title="Non" color="gray600" width="large" onPress={press} />
    </Box>
  ),
  'Button, block': <Button block title="Réserver" onPress={press} />,
  'Button, fixedBottom': (
    <View style={{ height: 120, backgroundColor: colors.gray50 }}>
      <Button fixedBottom center title="Valider" onPress={press} />
    </View>
  ),
  RoundButton: (
    <Box row>
      {roundSizes.map((size, i) => (
        <RoundButton key={size} size={size} icon={roundIcons[i]!} onPress={press} />
      ))}
    </Box>
  ),
  'RoundButton, coloured, counted, disabled': (
    <Box row>
      {roundSizes.map((size, i) => (
        <RoundButton
          key={size}
          size={size}
          icon={roundIcons[i]!}
          backgroundColor="primary50"
          iconColor="primary500"
          notifications={i * 4}
          onPress={press}
        />
      ))}
      <RoundButton icon="trash" backgroundColor="danger50" disabled onPress={press} />
    </Box>
  ),
  'RoundButton, in a column': <RoundButton icon="plus" backgroundColor="primary" iconColor="white" onPress={press} />,
  Badge: (
    <Box row>
      {[undefined, 3, 12, '99+'].map((label) => (
        <View key={String(label)} style={{ width: 32, height: 32, borderRadius: 16, backgroundColor: colors.gray100 }}>
          <Badge label={label} containerStyle={{ top: -2, right: -2 }} />
        </View>
      ))}
      <View style={{ width: 32, height: 32, borderRadius: 16, backgroundColor: colors.gray100 }}>
        <Badge size="small" backgroundColor="danger500" containerStyle={{ top: -2, right: -2 }} />
      </View>
    </Box>
  ),
  Touchable: (
    <Box row>
      <Touchable type="outline" onPress={press}>
        <Body16 style={{ padding: spacing.m }}>Carte</Body16>
      </Touchable>
    </Box>
  ),
};
