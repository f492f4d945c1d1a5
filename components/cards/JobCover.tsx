import { colors, normalizePx, radius, spacing, useWindow } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';
import { Animated, Image, StyleSheet } from 'react-native';
import { CATEGORIES_COVER } from '../../categories/covers';
import { CATEGORIES_INFOS } from '../../categories/pictograms';

const ICON = normalizePx(32);

export const useCoverSize = () => {
  const width = useWindow().width - 2 * spacing.m;
  return { width, height: 0.379 * width };
};

interface JobCoverProps {
  subCategoryId?: number;
  categoryId?: number;
  containerStyle?: ComponentProps<typeof Animated.View>['style'];
}

/** What a request is about: its service's picture, or the pictogram of its universe. */
export const JobCover = ({ subCategoryId = 0, categoryId = 0, containerStyle }: JobCoverProps) => {
  const size = useCoverSize();
  const picture = CATEGORIES_COVER[subCategoryId];
  const LightIcon = CATEGORIES_INFOS[categoryId]?.lightIcon;
  return (
    <Animated.View style={[styles.cover, size, containerStyle]}>
      {picture ? (
        <Image source={picture} style={size} />
      ) : (
        LightIcon && <LightIcon width={ICON} height={ICON} backgroundColor={colors.white} />
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  cover: {
    marginLeft: spacing.m,
    borderRadius: radius.ml,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary50,
  },
});
