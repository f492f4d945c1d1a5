import { Avatar, Body18, ButtonV2, colors, getImageFromLibrary, Icon, normalizePx, Shape } from '@tornelo/tornelo-ui';
import { type ReactNode, useState } from 'react';
import { Box } from '../Box';
import { ines, julie, rose, samia } from '../pictures';

const names = ['Jean', 'Marie', 'Élodie', 'Zoé', 'anouk', 'Bo', 'É', '7', 'Jean-'];
const sizes = [24, 32, 48, 72, 96].map(normalizePx);

const everySize = (draw: (size: number) => ReactNode) => <Box row>{sizes.map(draw)}</Box>;

const PickedPhoto = () => {
  const [uri, setUri] = useState<string | false>(false);
  return (
    <Box row>
      <Avatar size={normalizePx(72)} uri={uri || undefined} />
      <ButtonV2.Small title="Choisir une photo" onPress={async () => setUri(await getImageFromLibrary())} />
    </Box>
  );
};

export const avatars = {
  'Avatar, photo': everySize((size) => <Avatar key={size} size={size} uri={julie} name="Jean" />),
  'Avatar, top jobber': everySize((size) => <Avatar key={size} size={size} uri={julie} topJobber secureBadge />),
  'Avatar, verified': everySize((size) => <Avatar key={size} size={size} uri={julie} secureBadge />),
  'Avatar, initial, top jobber': everySize((size) => <Avatar key={size} size={size} name="Jean" topJobber />),
  'Avatar, neither photo nor name': everySize((size) => <Avatar key={size} size={size} />),
  'Avatar, names': (
    <Box row>
      {names.map((name) => (
        <Avatar key={name} size={normalizePx(40)} name={name} />
      ))}
    </Box>
  ),
  'Avatar, two people': everySize((size) => <Avatar key={size} size={size} uri={[julie, rose]} />),
  'Avatar, four people': everySize((size) => <Avatar key={size} size={size} uri={[julie, rose, samia, ines]} />),
  'Avatar, one of two without photo': everySize((size) => <Avatar key={size} size={size} uri={[julie]} />),
  'Avatar, picked photo': <PickedPhoto />,
  'Shape.Circle': (
    <Box row>
      <Shape.Circle.Small containerStyle={{ backgroundColor: colors.primary50 }}>
        <Icon name="calendar" size="large" color="primary500" />
      </Shape.Circle.Small>
      <Shape.Circle.Medium containerStyle={{ backgroundColor: colors.gray600 }}>
        <Body18 fontWeight="medium" color="white">
          JD
        </Body18>
      </Shape.Circle.Medium>
      <Shape.Circle.Large containerStyle={{ backgroundColor: colors.success50 }}>
        <Icon name="check" size="xlarge" color="success500" />
      </Shape.Circle.Large>
    </Box>
  ),
};
