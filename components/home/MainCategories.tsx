import { Body16, colors, Pressable, radius, spacing, useWindow } from '@tornelo/tornelo-ui';
import { View } from 'react-native';

interface MainCategoriesProps {
  title: string;
  /** How many tiles share the width of the screen. */
  nbToShow?: number;
  onPress: () => void;
  isSquare?: boolean;
}

/** A category's tile in a row of them. */
export const MainCategories = ({ title, nbToShow = 4, onPress, isSquare = true }: MainCategoriesProps) => {
  const width = ((useWindow().width - spacing.m) / nbToShow - spacing.s) * 0.95;
  const height = isSquare ? width : width / 1.5;
  return (
    <Pressable onPress={onPress} containerStyle={{ maxWidth: width, marginRight: spacing.s }}>
      <View style={{ width, height, borderRadius: radius.small, backgroundColor: colors.danger }} />
      <Body16 numberOfLines={1} textAlign={isSquare ? 'center' : 'left'}>
        {title}
      </Body16>
    </Pressable>
  );
};
