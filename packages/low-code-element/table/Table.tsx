/*
 * Draws a low-code table with optional titles and pagination. `Table` evaluates the page's
 * expressions and turns the result into JSON strings, and `TableBody` parses them and maps them to
 * the columns and rows of `Table2`. Page changes travel the other way, as an `onTableChange` event
 * with the new page and page size.
 */
import { useStableCallback } from '@pelloq/hooks';
import { Table2 } from '@pelloq/ui-kit/table';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { emitElementEvent, toDisplayText, toPositiveNumber } from '../element';
import { titleStyle } from '../form/FormItem';
import { linkColor } from '../styles';
import { useOpenUrl } from '../useOpenUrl';
import { renderCellContent } from './cellContent';
import {
  type Cell,
  getTableContent,
  type TableContent,
  type TablePaginationConfig,
  type TableProps,
} from './tableContent';

export function Table(props: TableProps) {
  const { util, pagination, showBorder, showTitle, titleText, showSubtitle, subtitleText } = props;
  // Kept stable because a new function on each render would undo the effect of passing the content
  // as a string.
  const changePage = useStableCallback((current: number, pageSize: number) =>
    emitElementEvent(props, 'onTableChange', { value: [{ current, pageSize }] }),
  );

  // Passes the content to the table as a string, so that the table only re-renders when its content changes, and not on
  // every keystroke in the page.
  const describe = () => JSON.stringify(getTableContent(props));
  const content = util ? util.read(describe) : describe();
  // Only the boolean true turns pagination on. The settings are passed as a string for the same
  // reason as the content, since `parsePagination` creates a new object on each call.
  const pages = pagination?.show === true ? JSON.stringify(parsePagination(pagination)) : undefined;

  return (
    <View style={styles.table}>
      {(showTitle || showSubtitle) && (
        <View style={styles.titles}>
          {showTitle && <Text style={titleStyle(props)}>{toDisplayText(titleText)}</Text>}
          {showSubtitle && (
            <Text
              style={titleStyle({
                titleColor: props.subtitleColor,
                titleFontSize: props.subtitleFontSize,
                titleFontWeight: props.subtitleFontWeight,
              })}
            >
              {toDisplayText(subtitleText)}
            </Text>
          )}
        </View>
      )}
      <TableBody content={content} pages={pages} bordered={showBorder} onPageChange={changePage} />
    </View>
  );
}

const parsePagination = ({ current, pageSize, total }: TablePaginationConfig) => ({
  current: toPositiveNumber(current),
  pageSize: toPositiveNumber(pageSize),
  total: toPositiveNumber(total),
});

/**
 * Apart from the callback, the props are primitives, so equal content compares as equal between
 * renders.
 */
type TableBodyProps = {
  content: string;
  pages?: string;
  bordered?: boolean;
  onPageChange: (page: number, pageSize: number) => void;
};

function TableBody({ content, pages, bordered, onPageChange }: TableBodyProps) {
  const openUrl = useOpenUrl();
  // The round trip through JSON drops undefined fields, so a cell without a link has no `link`
  // key, and it turns undefined summary cells into null.
  const { columns, rows, summary }: TableContent = JSON.parse(content);
  const pagination: ReturnType<typeof parsePagination> | undefined = pages && JSON.parse(pages);

  // Compares with undefined because an empty string also counts as a link: `evalLinkUrl` returns
  // one when the page's code throws.
  const renderCell = ({ content: drawing, link }: Cell) =>
    link === undefined ? (
      renderContent(drawing)
    ) : (
      <Text role="link" onPress={() => openUrl(link)} style={[styles.cell, styles.link]}>
        {toDisplayText(drawing)}
      </Text>
    );

  // Rows are arrays of cells, so the column at index 2 finds its cell under the key "2". This
  // relies on `getTableContent` keeping columns and cells in the same order, including the column
  // with row numbers, which it puts first in both.
  return (
    <Table2
      bordered={bordered}
      columns={columns.map((column, index) => ({
        ...column,
        dataIndex: String(index),
        // The value is the whole cell object rather than a text, so that `renderCell` can see its
        // link.
        render: cell => renderCell(cell as Cell),
      }))}
      dataSource={rows}
      summary={summary?.map(renderContent)}
      pagination={pagination && { ...pagination, onChange: onPageChange }}
    />
  );
}

/** Renders a cell's content. Strings are returned as they are, since `Table2` styles them itself. */
const renderContent = (drawing: Cell['content']) =>
  typeof drawing === 'object' && drawing !== null ? (
    <View style={styles.cell}>{renderCellContent(drawing)}</View>
  ) : (
    toDisplayText(drawing)
  );

/**
 * Links and drawings are elements rather than strings, so they need a padding of their own.
 */
const styles = StyleSheet.create({
  table: { width: '100%' },
  titles: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginBottom: 8 },
  // Same padding as the cells of `Table2`.
  cell: { paddingVertical: 3, paddingHorizontal: 5 },
  link: { fontSize: 12, color: linkColor },
});
