import { render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import defaultPicture from '../../assets/pictures/defaultProfilePicture.png';
import { colors } from '../../theme/colors';
import { Avatar, type AvatarProps } from './Avatar';
import { getColorByName } from './getColorByName';

const photo = { uri: 'https://kavoro.test/jean.jpg' };
const other = { uri: 'https://kavoro.test/marie.jpg' };

test.each<[string, Omit<AvatarProps, 'size'>, unknown[], string | null]>([
  ['a photo before the name', { uri: photo.uri, name: 'Jean' }, [photo], null],
  ['the first letter as it is written', { name: 'jean' }, [], 'j'],
  ['the first letter for an empty address', { uri: '', name: 'Élodie' }, [], 'É'],
  ['the default picture', { name: '' }, [defaultPicture], null],
  ['two people', { uri: [photo.uri, other.uri] }, [photo, other], null],
  ['one known person of a group', { uri: [photo.uri] }, [photo, defaultPicture], null],
  ['three people', { uri: [photo.uri, other.uri, null] }, [photo], '+2'],
])('shows %s', (_, props, pictures, text) => {
  render(<Avatar size={48} {...props} />);
  expect(screen.UNSAFE_queryAllByType(Image).map((image) => image.props.source)).toEqual(pictures);
  expect(screen.queryByText(/./, { includeHiddenElements: true })?.props.children.toString() ?? null).toBe(text);
});

test('every name has one of the twenty colours', () => {
  expect(['Marie', 'Jean', 'jean', 'Paul', 'pur'].map(getColorByName)).toEqual([
    colors.warning600,
    colors.primary500,
    colors.primary500,
    colors.orange500,
    colors.orange500,
  ]);
  for (const name of ['J', '7', '-', '1 2', 'Jean-', '😀', 'Ömer', ' ']) {
    expect(Object.values(colors)).toContain(getColorByName(name));
  }
});
