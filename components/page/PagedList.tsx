import { Loader, paddingIphoneX, spacing } from '@tornelo/tornelo-ui';
import { type ReactElement, type Ref, useLayoutEffect, useRef } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { isCloseToBottom } from '../../services/phone/scroll';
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

/** A virtualised list that asks for its next page when its end comes into view. */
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
  const loadMore = () => {
    if (!hasMore || paging.isLoading || load.isRefreshing || hasAsked.current) return;
    hasAsked.current = true;
    paging.loadMore();
  };
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      {...list}
      data={data}
      refreshControl={pull ? pullControl(load) : undefined}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      // `onEndReached` covers a list too short to scroll; `onScroll` retries a page that failed.
      onEndReached={loadMore}
      onEndReachedThreshold={0.05}
      onScroll={(event) => {
        if (isCloseToBottom(event.nativeEvent)) loadMore();
        onScroll?.(event);
      }}
      ListEmptyComponent={data ? empty : <Unloaded load={load} />}
      ListFooterComponent={
        <>
          {/* The footer keeps its height between loads: a change of height would fire `onEndReached` again. */}
          {hasMore && (
            <View style={styles.more}>
              <Loader visible={paging.isLoading} color="primary500" />
            </View>
          )}
          {footer}
        </>
      }
    />
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: paddingIphoneX(spacing.m) },
  more: { height: spacing.xl, justifyContent: 'center' },
});
