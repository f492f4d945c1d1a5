import { Avatar, Body18, ButtonV2, colors, getImageFromLibrary, Icon, normalizePx, Shape } from '@tornelo/tornelo-ui';
import { type ReactNode, useState } from 'react';
import { Box } from '../Box';

const portrait = (color: string) =>
  `data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><rect width="8" height="8" fill="${color}"/><circle cx="4" cy="3" r="1.6" fill="white"/><circle cx="4" cy="8" r="3" fill="white"/></svg>`;
const photo = portrait(colors.turquoise600);
const others = [colors.orange500, colors.purple500, colors.pink500].map(portrait);
const names = ['Jean', 'Marie', 'Élodie', 'Zoé', 'anouk', 'Bo', 'É', '7', 'Jean-', '😀'];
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
  'Avatar, photo': everySize((size) => <Avatar key={size} size={size} uri={photo} name="Jean" />),
  'Avatar, top jobber': everySize((size) => <Avatar key={size} size={size} uri={photo} topJobber secureBadge />),
  'Avatar, verified': everySize((size) => <Avatar key={size} size={size} uri={photo} secureBadge />),
  'Avatar, initial, top jobber': everySize((size) => <Avatar key={size} size={size} name="Jean" topJobber />),
  'Avatar, neither photo nor name': everySize((size) => <Avatar key={size} size={size} />),
  'Avatar, names': (
    <Box row>
      {names.map((name) => (
        <Avatar key={name} size={normalizePx(40)} name={name} />
      ))}
    </Box>
  ),
  'Avatar, two people': everySize((size) => <Avatar key={size} size={size} uri={[photo, others[0]]} />),
  'Avatar, four people': everySize((size) => <Avatar key={size} size={size} uri={[photo, ...others]} />),
  'Avatar, one of two without photo': everySize((size) => <Avatar key={size} size={size} uri={[photo]} />),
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
