import type { QueryPagingResult } from '@pelloq/http';
import { reloadRecords } from '@pelloq/http/writes';
import { getOS } from '@pelloq/platform/system';
import { memo, type ReactElement, type Ref, useEffect, useState } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem, type ListRenderItemInfo, StyleSheet } from 'react-native';
import { ApplicationType } from '../application';
import { EmptyView } from '../empty';
import { useDelayedSpinner } from '../loading';
import { useLocaleConsumer } from '../locale';
import { listScrollComponentProps } from '../scroll-view';
import { useComponentColors } from '../theme';
import { useReloadFailureToast } from '../toast';
import { LoadMoreFooter, type LoadMoreFooterProps } from './LoadMoreFooter';
import { getLoadMoreState, type LoadMoreState } from './loadState';
import { QueryError } from './QueryError';
import { RefreshControl, type RefreshControlProps } from './RefreshControl';
import { RowCover, RowCovers } from './RowCovers';
import { useLoadMoreAtEnd } from './useLoadMoreAtEnd';
import { useRefreshControlProps } from './useRefreshControlProps';

export type QueryPagingProps<Row> = Partial<QueryPagingResult<Row>> &
  Omit<FlatListProps<Row>, keyof QueryPagingResult<Row> | 'renderItem'> & {
    ref?: Ref<FlatList<Row>>;
    renderItem: ListRenderItem<Row>;
    enablePullToRefresh?: boolean;
    refreshControlProps?: Partial<RefreshControlProps>;
    /** Color of the refresh indicator. */
    refreshTint?: string;
    /** Replaces the error view that is shown if the first page fails to load. */
    renderError?: (error: Error | undefined) => ReactElement;
    renderEmpty?: () => ReactElement;
    /** Renders the footer. The default footer is shown if this returns nothing. */
    renderMore?: (state: LoadMoreState) => ReactElement | null | undefined;
    /** Color and texts of the default footer. */
    footerProps?: Pick<LoadMoreFooterProps, 'color' | 'texts'>;
  };

/**
 * Paged list with pull-to-refresh. Spread the result of `useQueryPaging` into its props. It also accepts all props of
 * `FlatList`, which override the defaults set here.
 */
export const QueryPaging = <Row,>({ listKey, ...props }: QueryPagingProps<Row>) => (
  // Remounts the list for each new query, so that it starts at the top.
  <PagingList key={listKey} {...props} />
);

function PagingList<Row>({
  data,
  refreshing = false,
  isRefreshError,
  called,
  loading = false,
  isLoadError,
  isNoMore,
  isOutdated = false,
  load,
  refresh,
  reloadAllPages: renew,
  renderItem,
  keyExtractor,
  contentContainerStyle,
  enablePullToRefresh = true,
  refreshControlProps,
  refreshTint,
  renderError,
  renderEmpty,
  renderMore,
  footerProps,
  onLayout,
  onScroll,
  onContentSizeChange,
  ...listProps
}: Omit<QueryPagingProps<Row>, 'listKey'>) {
  const { refreshControlColor } = useComponentColors('PagingList', { refreshControlColor: refreshTint });
  const { networkError } = useLocaleConsumer('Paging').componentLocal;
  // iOS ignores `refreshing` before the first layout of the refresh control.
  const [isLaidOut, setLaidOut] = useState(() => getOS() !== 'ios');
  const rows = data?.length ?? 0;
  const sign = useRefreshControlProps({ refreshing, onRefresh: refresh, isEmpty: rows === 0 });
  // Height of the list. Only used in a mini program, where the content doesn't fill the list by itself.
  const [height, setHeight] = useState<number>();

  function emptyArea() {
    if (isRefreshError !== null) {
      return renderError?.(isRefreshError) ?? <QueryError error={isRefreshError} onRetry={refresh} />;
    }
    // Shows no empty view while loading: if the caller has filtered out all rows, the next page may contain others.
    if (called && !loading) return renderEmpty?.() ?? <EmptyView title={networkError} />;
  }

  const keys = keyExtractor ? keysOf(data as Row[] | undefined, keyExtractor) : [];
  useReloadFailureToast(rows > 0 ? isRefreshError : null);

  // Doesn't load another page after an error, since the footer then shows a retry button. `loading` stays true until
  // the error has rendered, so there is no request in between.
  const end = useLoadMoreAtEnd(data, () => !isLoadError && !loading && (rows > 0 || !refreshing) && load?.());
  const moreState = getLoadMoreState({ data, loading, isNoMore, isLoadError });

  const isDimmed = useDelayedSpinner(isOutdated);

  const list = (
    <FlatList
      {...listScrollComponentProps}
      data={data}
      keyExtractor={keyExtractor && ((_, index) => keys[index])}
      renderItem={info => (
        <Row
          {...info}
          render={renderItem}
          extraData={listProps.extraData}
          onLastDrawn={info.index === rows - 1 ? end.onLastDrawn : undefined}
        />
      )}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      contentContainerStyle={[
        ApplicationType.isMiniapp ? { minHeight: height } : styles.filling,
        contentContainerStyle,
        // Without a minimum height, the content is only as high as its rows. This shows whether there is space for
        // more.
        rows > 0 && styles.asLongAsItsRows,
      ]}
      onLayout={event => {
        const { height: visible } = event.nativeEvent.layout;
        if (ApplicationType.isMiniapp) setHeight(visible);
        end.look({ visible });
        onLayout?.(event);
      }}
      onScroll={event => {
        end.look({ offset: event.nativeEvent.contentOffset.y });
        onScroll?.(event);
      }}
      onContentSizeChange={(width, content) => {
        end.look({ content });
        onContentSizeChange?.(width, content);
      }}
      // Renders three screens of rows in both directions. With the default of ten, fast scrolling would drop frames.
      windowSize={7}
      refreshControl={
        <RefreshControl
          enabled={enablePullToRefresh && !loading}
          refreshing={sign.refreshing && isLaidOut}
          onRefresh={sign.onRefresh}
          colors={[refreshControlColor]}
          tintColor={refreshControlColor}
          onLayout={isLaidOut ? undefined : () => requestAnimationFrame(() => setLaidOut(true))}
          {...refreshControlProps}
        />
      }
      ListEmptyComponent={<EmptyArea content={emptyArea()} />}
      ListFooterComponent={
        renderMore?.(moreState) ?? (
          <LoadMoreFooter {...footerProps} state={moreState} onFailClick={load} onMoreClick={load} />
        )
      }
      {...listProps}
    />
  );
  // Reloads all records of the screen, since the counts of the tabs may have failed too.
  const outdated = { isDimmed, retry: refreshing ? undefined : reloadRecords };
  return <RowCovers value={isOutdated && outdated}>{list}</RowCovers>;
}

/**
 * Returns a unique key for each row. New records on the server may move a row to the next page, so that it is loaded
 * twice. With duplicate keys, React would never remove one of them.
 */
function keysOf<Row>(rows: Row[] = [], keyOf: (row: Row, index: number) => string) {
  const times = new Map<string, number>();
  return rows.map((row, index) => {
    const key = keyOf(row, index);
    const time = (times.get(key) ?? 0) + 1;
    times.set(key, time);
    return `${key} ${time}`;
  });
}

/** Ignores the `onLayout` that `FlatList` adds, since the list would report this view's layout as its own. */
const EmptyArea = ({ content }: { content?: ReactElement }) => content;

type RowProps<Item> = ListRenderItemInfo<Item> & {
  render: ListRenderItem<Item>;
  extraData?: unknown;
  /** Called after the row has rendered. Only set for the last row. */
  onLastDrawn?: (index: number) => void;
};

function RowContent<Item>({ render, item, index, separators, onLastDrawn }: RowProps<Item>) {
  useEffect(() => onLastDrawn?.(index), [onLastDrawn, index]);
  return (
    <>
      {render({ item, index, separators })}
      <RowCover />
    </>
  );
}

/** Memoized, since the list re-renders all rows on each scroll step. */
const Row = memo(RowContent) as typeof RowContent;

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  asLongAsItsRows: { flexGrow: 0, minHeight: 0 },
});
