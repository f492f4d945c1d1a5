import {
  ButtonV2,
  colors,
  Header,
  nativeDriver,
  PageContainer,
  scriptDriver,
  useAnimatedValue,
  useWindow,
} from '@tornelo/tornelo-ui';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { JobCover, useCoverSize } from '../../../components/cards/JobCover';
import type { Load } from '../../../components/page/load';
import { pullControl, RefreshButton } from '../../../components/page/pull';
import { goBack, navigate } from '../../../services/navigation';

const ZOOM = 1.2;

interface ScrollPanelWithCoverProps {
  jobId: number;
  subCategoryId?: number;
  categoryId?: number;
  /** Where the card stood that the page grows out of. */
  py?: number;
  withTransitionAnimation?: boolean;
  load: Load;
  children: ReactNode;
}

/** The frame of a request's page: its picture, and the content that slides over it. */
export const ScrollPanelWithCover = ({
  jobId,
  subCategoryId,
  categoryId,
  py = 1,
  withTransitionAnimation = false,
  load,
  children,
}: ScrollPanelWithCoverProps) => {
  const { width, height } = useWindow();
  const pictureHeight = 1.1 * useCoverSize().height;
  const offset = useAnimatedValue(py);
  const zoom = useAnimatedValue(withTransitionAnimation ? 1 : ZOOM);
  const scrolled = useAnimatedValue(0);
  const [headerHeight, setHeaderHeight] = useState(1);

  useEffect(() => {
    const settle = (value: Animated.Value, toValue: number) =>
      Animated.spring(value, { toValue, overshootClamping: true, ...nativeDriver });
    Animated.parallel([settle(offset, 0), settle(zoom, ZOOM)]).start();
  }, [offset, zoom]);

  const reached = pictureHeight - headerHeight;
  const backgroundColor = scrolled.interpolate({
    inputRange: [reached, reached + headerHeight / 2],
    outputRange: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)'],
    extrapolate: 'clamp',
  });
  // Pulled down, the picture grows with the gap.
  const pull = scrolled.interpolate({
    inputRange: [-width, 0],
    outputRange: [1 + 5 / ZOOM, 1],
    extrapolateLeft: 'extend',
    extrapolateRight: 'clamp',
  });

  return (
    <PageContainer>
      <Animated.View style={[styles.frame, { transform: [{ translateY: offset }] }]}>
        <Animated.View style={[styles.cover, { transform: [{ scale: pull }] }]}>
          <JobCover
            subCategoryId={subCategoryId}
            categoryId={categoryId}
            containerStyle={{ transform: [{ scale: zoom }] }}
          />
        </Animated.View>
        <Animated.ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          refreshControl={pullControl(load)}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], scriptDriver)}
        >
          <View style={[styles.panel, { minHeight: height, marginTop: pictureHeight }]}>{children}</View>
          {/* Only iOS lets the page be pulled past its end. */}
          {Platform.OS === 'ios' && <View style={[styles.end, { height }]} />}
        </Animated.ScrollView>
        <Header
          translucent
          goBack={goBack}
          style={{ backgroundColor }}
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
          CustomRightButton={
            <>
              <RefreshButton load={load} />
              <ButtonV2.XSmall
                type="secondary"
                title="Aide"
                onPress={() => navigate('MyHelpsJobsDetails', { jobId })}
                override={{ Container: { borderWidth: 0 } }}
              />
            </>
          }
        />
      </Animated.View>
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1 },
  cover: { position: 'absolute', top: 0, left: 0 },
  panel: { backgroundColor: colors.white },
  end: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    backgroundColor: colors.gray50,
  },
});
