import { ButtonV2, Loader, paddingIphoneX, spacing } from '@tornelo/tornelo-ui';
import { type ReactElement, type Ref, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';
import { isCloseToBottom } from '../../services/phone/scroll';
import { screensAhead } from '../../services/platform/screensAhead';
import type { Load } from './load';
import { pullControl } from './pull';
import { Unloaded } from './Unloaded';

/** How further pages are loaded. */
export interface Paging {
  page: number | null | undefined;
  totalPages: number | null | undefined;
  isLoading: boolean;
  loadMore: () => void;
}

interface PagedListProps<Item>
  extends Omit<FlatListProps<Item>, 'data' | 'ListEmptyComponent' | 'ListFooterComponent'> {
  /** Absent until it has been loaded. */
  data: readonly Item[] | null | undefined;
  load: Load;
  /** Absent for a list that isn't paged. */
  paging?: Paging;
  pull?: boolean;
  /** Shown for a list that has been loaded and holds nothing. */
  empty?: ReactElement;
  footer?: ReactElement | false | null;
  ref?: Ref<FlatList<Item>>;
}

/** A virtualised list that asks for its next page when its end comes near. */
export const PagedList = <Item,>({
  data,
  load,
  paging,
  pull = true,
  empty,
  footer,
  onScroll,
  contentContainerStyle,
  ...list
}: PagedListProps<Item>) => {
  const hasMore = !!paging && (paging.page ?? 0) < (paging.totalPages ?? 0);
  // A list may report its end twice before `isLoading` is drawn.
  const hasAsked = useRef(false);
  useLayoutEffect(() => {
    hasAsked.current = false;
  });
  /** The page after which another was asked for. */
  const [askedAfter, setAskedAfter] = useState<Paging['page']>();
  if (askedAfter !== undefined && askedAfter !== paging?.page) setAskedAfter(undefined);
  const hasFailed = hasMore && !paging.isLoading && askedAfter === paging.page;
  const loadMore = () => {
    if (!hasMore || paging.isLoading || load.isRefreshing || hasAsked.current) return;
    hasAsked.current = true;
    setAskedAfter(paging.page);
    paging.loadMore();
  };
  const listHeight = useRef(0);
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      {...list}
      data={data}
      refreshControl={pull ? pullControl(load) : undefined}
      contentContainerStyle={[styles.content, !data?.length && styles.empty, contentContainerStyle]}
      onEndReached={loadMore}
      onEndReachedThreshold={screensAhead}
      onLayout={({ nativeEvent }) => {
        listHeight.current = nativeEvent.layout.height;
      }}
      // `onEndReached` misses the end of rows that are all drawn at once: a list too short to scroll would stay so.
      onContentSizeChange={(_, height) => {
        if (height > 0 && height <= listHeight.current) loadMore();
      }}
      // At the very end, a scroll retries a page that failed.
      onScroll={(event) => {
        if (isCloseToBottom(event.nativeEvent, hasFailed ? 0 : screensAhead)) loadMore();
        onScroll?.(event);
      }}
      ListEmptyComponent={data ? empty : <Unloaded load={load} />}
      ListFooterComponent={
        <>
          {/* The footer keeps its height between loads: a change of height would fire `onEndReached` again. */}
          {hasMore && (
            <View style={styles.more}>
              {hasFailed ? (
                <ButtonV2.Medium type="secondary" title={t('lostScreen.retry')} onPress={loadMore} />
              ) : (
                <Loader visible={paging.isLoading} color="primary500" />
              )}
            </View>
          )}
          {footer}
        </>
      }
    />
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: paddingIphoneX(spacing.m) },
  // Not with rows: a content that stays as high as the list reports no new end.
  empty: { flexGrow: 1 },
  more: { height: spacing.xl, alignItems: 'center', justifyContent: 'center' },
});
