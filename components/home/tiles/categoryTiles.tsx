import {
  Body16,
  Caption,
  type ColorName,
  colors,
  Localizer,
  normalizePx,
  Pressable,
  spacing,
  Tag,
  useWindow,
} from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CATEGORIES_COVER } from '../../../categories/covers';

interface FrameProps {
  width: number;
  categoryId?: number;
  /** These two show where the category has no cover. */
  backgroundColor?: ColorName;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The right two thirds of a category's cover, where its subject stands. */
const Frame = ({ width, categoryId = 0, backgroundColor = 'gray50', children, style }: FrameProps) => {
  const cover = CATEGORIES_COVER[categoryId];
  const height = width / 1.8;
  return (
    <View style={[styles.frame, { width, height, backgroundColor: colors[backgroundColor] }, style]}>
      {cover ? <Image source={cover} style={[styles.cover, { width: 1.5 * width, height }]} /> : children}
    </View>
  );
};

interface HomePopularProps {
  jobTitle: string;
  minPrice?: number;
  maxPrice?: number;
  width: number;
  categoryId: number;
  onPress: () => void;
}

/** A service with its usual prices. */
export const HomePopular = ({ jobTitle, minPrice, maxPrice, width, categoryId, onPress }: HomePopularProps) => {
  const prices = [minPrice, maxPrice].filter((price) => typeof price === 'number');
  return (
    <Pressable onPress={onPress} containerStyle={[styles.tile, { width }]}>
      <Frame width={width} categoryId={categoryId} />
      <Body16 fontWeight="medium">{jobTitle}</Body16>
      {prices.length > 0 && (
        <Tag.Small type="muted" title={prices.map((price) => Localizer.toSmartCurrency(price)).join(' - ')} />
      )}
    </Pressable>
  );
};

interface HomeUniverseProps extends Pick<FrameProps, 'categoryId' | 'backgroundColor'> {
  jobTitle: string;
  onPress: () => void;
}

/** Two of them fill a row. */
export const HomeUniverse = ({ jobTitle, onPress, ...frame }: HomeUniverseProps) => {
  const width = Math.floor(useWindow().width / 2 - spacing.m - spacing.s / 2);
  return (
    <Pressable onPress={onPress} containerStyle={[styles.tile, { width }]}>
      <Frame width={width} {...frame} />
      <Body16 fontWeight="medium">{jobTitle}</Body16>
    </Pressable>
  );
};

interface HomeCesuProps extends Pick<FrameProps, 'width' | 'categoryId' | 'backgroundColor'> {
  category: string;
  ImageComponent?: ReactNode;
  description?: string | null;
}

/** A universe whose services take CESU vouchers. */
export const HomeCesu = ({ category, ImageComponent, description, ...frame }: HomeCesuProps) => (
  <View style={[styles.tile, { width: frame.width }]}>
    <Frame {...frame} style={styles.bordered}>
      {ImageComponent}
    </Frame>
    <Body16 fontWeight="medium">{category}</Body16>
    {!!description && <Caption color="muted">{description}</Caption>}
  </View>
);

const CORNER = normalizePx(8);

const styles = StyleSheet.create({
  tile: { alignSelf: 'flex-start', alignItems: 'flex-start', gap: spacing.xs, borderRadius: CORNER },
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: CORNER },
  cover: { position: 'absolute', right: 0, bottom: 0 },
  bordered: { borderWidth: 1, borderColor: colors.gray50 },
});
