import type { QueryPagingResult } from '@pelloq/http';
import { reloadRecords } from '@pelloq/http/writes';
import { getOS } from '@pelloq/platform/system';
import { memo, type ReactElement, type Ref, useEffect, useState } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem, type ListRenderItemInfo, StyleSheet } from 'react-native';
import { ApplicationType } from '../application';
import { EmptyView } from '../empty';
import { useLongWait } from '../loading';
import { useLocaleConsumer } from '../locale';
import { scrolling } from '../scroll-view';
import { useComponentColors } from '../theme';
import { useReloadFailure } from '../toast';
import { LoadMoreFooter, type LoadMoreFooterProps } from './LoadMoreFooter';
import { type LoadMoreState, loadMoreState } from './loadState';
import { QueryError } from './QueryError';
import { RefreshControl, type RefreshControlProps } from './RefreshControl';
import { RowCover, RowCovers } from './RowCovers';
import { useEndOfList } from './useEndOfList';
import { useMovedRows } from './useMovedRows';
import { useRefreshSign } from './useRefreshSign';

export type QueryPagingProps<Row> = Partial<QueryPagingResult<Row>> &
  Omit<FlatListProps<Row>, keyof QueryPagingResult<Row> | 'renderItem'> & {
    ref?: Ref<FlatList<Row>>;
    renderItem: ListRenderItem<Row>;
    enablePullToRefresh?: boolean;
    refreshControlProps?: Partial<RefreshControlProps>;
    /** Colour of the refreshing sign. */
    refreshTint?: string;
    /** In place of the error view of a first page that failed. */
    renderError?: (error: Error | undefined) => ReactElement;
    renderEmpty?: () => ReactElement;
    /** The footer; the kit's own stands where it gives nothing. */
    renderMore?: (state: LoadMoreState) => ReactElement | null | undefined;
    /** Colour and texts of the kit's footer. */
    footerProps?: Pick<LoadMoreFooterProps, 'color' | 'texts'>;
  };

/**
 * The paged list of every list screen. It takes the result of `useQueryPaging`, spread into its properties; any
 * property of the platform's list wins over what is set here.
 */
export const QueryPaging = <Row,>({ listKey, ...props }: QueryPagingProps<Row>) => (
  // What another query finds begins at its top.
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
  renew,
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
  // iOS drops a refreshing sign that is asked for before the control's first layout.
  const [isLaidOut, setLaidOut] = useState(() => getOS() !== 'ios');
  const rows = data?.length ?? 0;
  const sign = useRefreshSign({ refreshing, onRefresh: refresh, isEmpty: rows === 0 });
  // In a mini-program the content doesn't grow to the height of the list by itself.
  const [height, setHeight] = useState<number>();

  function emptyArea() {
    if (isRefreshError !== null) {
      return renderError?.(isRefreshError) ?? <QueryError error={isRefreshError} onRetry={refresh} />;
    }
    // Where all rows have been taken away, the next page may bring others.
    if (called && !loading) return renderEmpty?.() ?? <EmptyView title={networkError} />;
  }

  const keys = keyExtractor ? keysOf(data as Row[] | undefined, keyExtractor) : [];
  const haveMoved = useMovedRows(keys);
  useReloadFailure(rows > 0 ? isRefreshError : null);

  // After a failure the footer asks for another try. One that is yet to be drawn still shows as loading here.
  const end = useEndOfList(data, () => !isLoadError && !loading && (rows > 0 || !refreshing) && load?.());
  const moreState = loadMoreState({ data, loading, isNoMore, isLoadError });

  const isDimmed = useLongWait(isOutdated);

  const list = (
    <FlatList
      {...scrolling}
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
        // Its length tells whether there is room for more.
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
      // Three screens of rows on either side: the usual ten cost frames when a long list is thrown.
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
  // Counts that belong to the rows may have failed with them.
  const outdated = { isDimmed, retry: refreshing ? undefined : reloadRecords };
  return <RowCovers value={isOutdated ? outdated : haveMoved && 'held'}>{list}</RowCovers>;
}

/**
 * While one reads on, new records move others onto the next page, where they come again. Of two rows with one key, React
 * would leave one on the screen for good.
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

/** Takes no `onLayout`: the list would report the layout of what stands here as its own. */
const EmptyArea = ({ content }: { content?: ReactElement }) => content;

type RowProps<Item> = ListRenderItemInfo<Item> & {
  render: ListRenderItem<Item>;
  extraData?: unknown;
  /** For the last row alone. */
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

/** The list draws all of its rows again with each step of scrolling: memo spares those that stayed the same. */
const Row = memo(RowContent) as typeof RowContent;

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  asLongAsItsRows: { flexGrow: 0, minHeight: 0 },
});
