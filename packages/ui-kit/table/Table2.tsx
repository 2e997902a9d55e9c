/*
 * Turns column definitions and row objects into one state object, which the table parts read from
 * the context. The page is cut out first, then its cells and the column widths are derived, and
 * the props are merged over the result. The merged state decides which layout is shown.
 */
import { memo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { mergeProps } from '../props';
import { Palette } from '../theme';
import { dataTo2DimValueArr, emptyCellText, getFixedFirstColumnLayout, parseWidthArr } from './columns';
import { FrozenTable } from './FrozenTable';
import { PageSwitcher } from './PageSwitcher';
import { PlainTable } from './PlainTable';
import { getPageData } from './page';
import { Table2Context, type Table2Props, type Table2State } from './state';
import { tableStyles } from './tableStyles';

/** Table built from column definitions and row objects. Memoized, since rendering it is expensive. */
export const Table2 = memo(DataTable) as typeof DataTable;

function DataTable<Row extends object>(props: Table2Props<Row>) {
  const { columns, dataSource, pagination, renderPagination, summary, bordered = false } = props;
  const { defaultPx = 14, minWidPx = 56 } = props;
  const { width: windowWidth } = useWindowDimensions();
  // Only counts while `pagination.current` isn't set. `getPageData` limits it to the last page, so
  // it may be higher than the page shown after rows have been removed.
  const [ownPage, setOwnPage] = useState(1);

  const page = getPageData(dataSource, pagination, ownPage);
  const measure = { pointsPerCharacter: defaultPx, leastWidth: minWidPx, windowWidth };

  // If the caller sets `current`, the page changes only when a new value is passed in, so here
  // just `onChange` is called.
  function goTo(next: number) {
    if (pagination?.current === undefined) setOwnPage(next);
    pagination?.onChange?.(next, page.pageSize);
  }

  // Widths are measured over the whole `dataSource`, so that these columns don't change their
  // width from page to page. The summary follows the rows of every page.
  const derived = {
    defaultPx,
    minWidPx,
    stickyLeft: Boolean(columns[0]?.fixed),
    tableHead: columns.map(({ title }) => title || emptyCellText),
    tableData: [...dataTo2DimValueArr(page.rows, columns), ...(summary ? [summary] : [])],
    widthArr: parseWidthArr(columns, dataSource, measure),
    renderPageSwitcher: () => {
      if (!pagination) return null;
      if (renderPagination) return renderPagination(page.current, page.pageCount, goTo);
      return <PageSwitcher current={page.current} pageCount={page.pageCount} goTo={goTo} />;
    },
    styles: tableStyles,
    borderStyle: { borderWidth: bordered ? 1 : 0, borderColor: Palette.Ribs.Divider },
  };
  const state: Table2State = mergeProps(derived, props);

  // Reads `stickyLeft` from the merged state, so a prop can override what `fixed` says. The width
  // of this column depends on the cells of the current page, unless the column sets its own.
  const fixedColumn = state.stickyLeft
    ? getFixedFirstColumnLayout(columns, dataSource, { rows: page.rows, summary }, measure)
    : undefined;

  return (
    <Table2Context value={state}>
      {fixedColumn || state.sticky ? <FrozenTable fixedColumn={fixedColumn} /> : <PlainTable />}
      {state.renderPageSwitcher()}
    </Table2Context>
  );
}
