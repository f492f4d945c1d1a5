import {
  ButtonV2,
  colors,
  Header,
  nativeDriver,
  normalizePx,
  PageContainer,
  PageScrollView,
  screen,
  scriptDriver,
  shadow,
  spacing,
  useAnimatedValue,
  useWindow,
} from '@tornelo/tornelo-ui';
import { type ReactNode, useEffect } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { CATEGORIES_COVER } from '../../categories/covers';
import { goBack, navigate } from '../../services/navigation';
import type { Load } from '../page/load';
import { pullControl, RefreshButton } from '../page/pull';
import { JobCover, useCoverSize } from './JobCover';

const HEADER = screen.statusBarHeight + normalizePx(38) + spacing.sm;

interface ScrollPanelWithCoverProps {
  jobId: number;
  subCategoryId?: number;
  categoryId?: number;
  /** The vertical position of the pressed card, from which the page expands. */
  py?: number;
  withTransitionAnimation?: boolean;
  backgroundColor?: string;
  load: Load;
  children: ReactNode;
}

/** The frame of a request's page: its picture, whole and clear of the header, and the content that slides over it. */
export const ScrollPanelWithCover = ({
  jobId,
  subCategoryId = 0,
  categoryId,
  py = HEADER,
  withTransitionAnimation = false,
  backgroundColor = colors.white,
  load,
  children,
}: ScrollPanelWithCoverProps) => {
  const { width, height } = useWindow();
  const card = useCoverSize();
  const fullWidth = width / card.width;
  const pictureHeight = Math.floor(card.height * fullWidth);
  const picture = CATEGORIES_COVER[subCategoryId];
  const arrived = useAnimatedValue(0);
  const scrolled = useAnimatedValue(0);

  useEffect(() => {
    Animated.spring(arrived, { toValue: 1, overshootClamping: true, ...nativeDriver }).start();
  }, [arrived]);

  const arriving = (...outputRange: number[]) => arrived.interpolate({ inputRange: [0, 1], outputRange });
  const zoom = withTransitionAnimation ? arriving(1, fullWidth) : fullWidth;
  const covered = scrolled.interpolate({
    inputRange: [pictureHeight - HEADER / 2, pictureHeight],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  // Pulled down, the picture grows with the gap.
  const pull = scrolled.interpolate({
    inputRange: [-HEADER - pictureHeight, 0],
    outputRange: [2, 1],
    extrapolateRight: 'clamp',
  });

  return (
    <PageContainer style={{ backgroundColor }}>
      <Animated.View style={[styles.frame, { transform: [{ translateY: arriving(py - HEADER, 0) }] }]}>
        <Header
          translucent
          goBack={goBack}
          CustomRightButton={
            <>
              <RefreshButton load={load} />
              <View style={styles.help}>
                <Animated.View style={[styles.shadow, { opacity: Animated.subtract(1, covered) }]} />
                <ButtonV2.XSmall
                  type="minimal"
                  title="Aide"
                  onPress={() => navigate('MyHelpsJobsDetails', { jobId })}
                  override={{ Title: { color: 'primary500' } }}
                  containerStyle={styles.overShadow}
                />
              </View>
            </>
          }
        />
        <View style={styles.end} />
        <Animated.View style={[styles.cover, { transform: [{ scale: pull }] }]}>
          <Animated.View style={[styles.wall, withTransitionAnimation && { opacity: arrived }]}>
            {picture && <Image source={picture} style={[styles.topEdge, { width, height: pictureHeight }]} />}
          </Animated.View>
          <JobCover
            subCategoryId={subCategoryId}
            categoryId={categoryId}
            containerStyle={[styles.picture, { transform: [{ scale: zoom }] }]}
          />
        </Animated.View>
        <PageScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          refreshControl={pullControl(load, { isUnderIsland: true })}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], scriptDriver)}
        >
          <View style={[styles.panel, { minHeight: height - HEADER, marginTop: HEADER + pictureHeight }]}>
            {children}
          </View>
        </PageScrollView>
        <Animated.View style={[styles.bar, { opacity: covered }]} />
      </Animated.View>
    </PageContainer>
  );
};

const top = { position: 'absolute', top: 0, left: 0, right: 0 } as const;

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  cover: { ...top, transformOrigin: 'top' },
  // The picture's top row of pixels is stretched behind the header, so that its background continues there.
  wall: { height: HEADER + 1, marginBottom: -1, overflow: 'hidden', backgroundColor: colors.primary50 },
  topEdge: { transformOrigin: 'top', transform: [{ scaleY: 300 }] },
  picture: { borderRadius: 0, transformOrigin: 'top' },
  panel: { backgroundColor: colors.white },
  // What shows when the page is pulled past its end.
  end: { ...StyleSheet.absoluteFill, top: '50%', backgroundColor: colors.gray50 },
  bar: { ...top, height: HEADER, backgroundColor: colors.white },
  help: { marginHorizontal: spacing.xs },
  shadow: { ...StyleSheet.absoluteFill, ...shadow.small, borderRadius: 50, backgroundColor: colors.white },
  overShadow: { zIndex: 1 },
});
