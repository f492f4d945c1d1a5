import { colors, normalizePx, radius, screen, spacing } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';
import { Animated, Image, StyleSheet } from 'react-native';
import { CATEGORIES_COVER } from '../../categories/covers';
import { CATEGORIES_INFOS } from '../../categories/pictograms';

const WIDTH = screen.width - 2 * spacing.m;
export const COVER_HEIGHT = 0.379 * WIDTH;
const ICON = normalizePx(32);

interface JobCoverProps {
  subCategoryId?: number;
  categoryId?: number;
  containerStyle?: ComponentProps<typeof Animated.View>['style'];
}

/** What a request is about: its service's picture, or the pictogram of its universe. */
export const JobCover = ({ subCategoryId = 0, categoryId = 0, containerStyle }: JobCoverProps) => {
  const picture = CATEGORIES_COVER[subCategoryId];
  const LightIcon = CATEGORIES_INFOS[categoryId]?.lightIcon;
  return (
    <Animated.View style={[styles.cover, containerStyle]}>
      {picture ? (
        <Image source={picture} style={styles.picture} />
      ) : (
        LightIcon && <LightIcon width={ICON} height={ICON} backgroundColor={colors.white} />
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  cover: {
    width: WIDTH,
    height: COVER_HEIGHT,
    marginLeft: spacing.m,
    borderRadius: radius.ml,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary50,
  },
  picture: { width: WIDTH, height: COVER_HEIGHT },
});
