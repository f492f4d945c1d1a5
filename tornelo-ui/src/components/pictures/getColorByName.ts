import { type ColorName, colors } from '../../theme/colors';

const families = [
  'warning',
  'turquoise',
  'success',
  'purple',
  'primary',
  'pink',
  'orangered',
  'orange',
  'danger',
  'brown',
] as const;
const discColors = families.flatMap((family): ColorName[] => [`${family}600`, `${family}500`]);

/** The same name always gets the same colour, by its first letter and its last but one. */
export const getColorByName = (name: string) => {
  const letters = name.toLowerCase();
  const rank = (index: number) => (letters.codePointAt(index) ?? 97) - 97;
  const index = (rank(0) + rank(name.length - 2)) % discColors.length;
  // Digits, spaces and hyphens come before the letters.
  return colors[discColors.at(index) ?? 'primary500'];
};
