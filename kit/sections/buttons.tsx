import { Badge, Button, ButtonV2, colors, type IconName, RoundButton, spacing, Touchable } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

const press = () => {};

const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, padding: spacing.m, alignItems: 'center' }}>
    {children}
  </View>
);

const sizes = ['XSmall', 'Small', 'Medium', 'Large'] as const;
const types = ['primary', 'secondary', 'tertiary', 'minimal'] as const;
const roundSizes = ['small', 'medium', 'header', 'large', 'xlarge'] as const;
const roundIcons: IconName[] = ['arrow-left', 'times', 'search', 'bell', 'plus'];

export const buttons = {
  ...Object.fromEntries(
    types.map((type) => [
      `ButtonV2 ${type}`,
      <Row key={type}>
        {sizes.map((size) => {
          const Member = ButtonV2[size];
          return <Member key={size} type={type} title={size} onPress={press} />;
        })}
      </Row>,
    ]),
  ),
  'ButtonV2 icons': (
    <Row>
      {sizes.map((size) => {
        const Member = ButtonV2[size];
        return <Member key={size} icon="calendar" title={size} type="tertiary" onPress={press} />;
      })}
    </Row>
  ),
  'ButtonV2 pill': (
    <Row>
      {sizes.map((size) => {
        const Member = ButtonV2[size];
        return (
          <Member
            key={size}
            icon="search"
            shape="pill"
            type="secondary"
            onPress={press}
            override={{ Badge: { show: true } }}
          />
        );
      })}
    </Row>
  ),
  'ButtonV2 disabled, loading': (
    <Row>
      <ButtonV2.Medium title="Continuer" disabled onPress={press} />
      <ButtonV2.Medium title="Continuer" loading onPress={press} />
      <ButtonV2.Medium title="Continuer" icon="check" type="secondary" loading onPress={press} />
    </Row>
  ),
  'ButtonV2 block': (
    <View style={{ padding: spacing.m, gap: spacing.s }}>
      <ButtonV2.Large block title="Envoyer ma demande" onPress={press} />
      <ButtonV2.Large
        block
        title="Un titre bien trop long pour tenir sur une seule ligne"
        icon="gift"
        onPress={press}
      />
    </View>
  ),
  'ButtonV2 docked': (
    <View style={{ height: 120, backgroundColor: colors.gray50 }}>
      <ButtonV2.Large docked title="Voir la carte" icon="map-marker" onPress={press} />
    </View>
  ),
  'Button solid': (
    <View style={{ padding: spacing.m, gap: spacing.s }}>
      <Button title="Réserver" onPress={press} />
      <Button title="Petit" size="small" icon="check" onPress={press} />
      <Button title="Supprimer" color="danger500" icon="trash" rightIcon="angle-right" notifications onPress={press} />
      <Button title="Chargement" loading onPress={press} />
      <Button title="Indisponible" disabled onPress={press} />
      <Button title="Un titre bien trop long pour tenir sur une seule ligne" onPress={press} />
    </View>
  ),
  'Button outline, link': (
    <View style={{ padding: spacing.m, gap: spacing.s }}>
      <Button type="outline" titleColor="primary500" title="Modifier" icon="edit" onPress={press} />
      <Button type="outline" titleColor="body" size="apple" title="Continuer avec Apple" icon="apple" onPress={press} />
      <Button type="link" titleColor="primary500" title="Mot de passe oublié ?" onPress={press} />
    </View>
  ),
  'Button in a row': (
    <Row>
      <Button size="xsmall" title="Oui" width="large" onPress={press} />
      <Button size="xsmall" title="Non" color="gray600" width="large" onPress={press} />
    </Row>
  ),
  'Button block': <Button block title="Réserver" onPress={press} />,
  'Button fixedBottom': (
    <View style={{ height: 120, backgroundColor: colors.gray50 }}>
      <Button fixedBottom center title="Valider" onPress={press} />
    </View>
  ),
  RoundButton: (
    <Row>
      {roundSizes.map((size, i) => (
        <RoundButton key={size} size={size} icon={roundIcons[i]!} onPress={press} />
      ))}
    </Row>
  ),
  'RoundButton coloured, counted, disabled': (
    <Row>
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
    </Row>
  ),
  'RoundButton in a column': <RoundButton icon="plus" backgroundColor="primary" iconColor="white" onPress={press} />,
  Badge: (
    <Row>
      {[undefined, 3, 12, '99+'].map((label) => (
        <View key={String(label)} style={{ width: 32, height: 32, borderRadius: 16, backgroundColor: colors.gray100 }}>
          <Badge label={label} containerStyle={{ top: -2, right: -2 }} />
        </View>
      ))}
      <View style={{ width: 32, height: 32, borderRadius: 16, backgroundColor: colors.gray100 }}>
        <Badge size="small" backgroundColor="danger500" containerStyle={{ top: -2, right: -2 }} />
      </View>
    </Row>
  ),
  Touchable: (
    <Row>
      <Touchable type="outline" onPress={press} accessibilityLabel="Carte">
        <View style={{ width: 96, height: 56 }} />
      </Touchable>
    </Row>
  ),
};
