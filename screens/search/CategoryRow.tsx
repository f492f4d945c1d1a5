import { colors, List, normalizePx, radius, spacing } from '@tornelo/tornelo-ui';
import { Image, StyleSheet, View } from 'react-native';
import type { CategoryId } from '../../categories/categories';
import { categoryName } from '../../categories/categoryName';
import { CATEGORIES_COVER } from '../../categories/covers';

interface CategoryRowProps {
  id: CategoryId;
  title?: string;
  onPress: (id: CategoryId) => void;
}

export const CategoryRow = ({ id, title, onPress }: CategoryRowProps) => (
  <List.Compact
    divider
    title={title ?? categoryName(id)}
    onPress={() => onPress(id)}
    override={{ Divider: { artworkSize: SIZE + 2 * spacing.m } }}
    LeftComponent={
      <View style={styles.frame}>
        <Image source={CATEGORIES_COVER[id]} fadeDuration={0} style={styles.cover} />
      </View>
    }
  />
);

const SIZE = normalizePx(48);
const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, borderRadius: radius.small, backgroundColor: colors.gray50, overflow: 'hidden' },
  // The wide picture has its subject at the right.
  cover: { position: 'absolute', right: 0, width: (SIZE * 350) / 130, height: SIZE },
});
