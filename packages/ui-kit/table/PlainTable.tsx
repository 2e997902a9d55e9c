/*
 * Puts the header and the rows into one horizontal scroller, so that they move sideways together.
 * Both read their data from the table context and not from props, so `PlainTable` has to be
 * rendered inside a `Table2Context`. `Table` clones the border style into its direct children, and
 * `Rows` hands it on to each row itself.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useMouseDragScroll } from '../mouse-drag';
import { ScrollView } from '../scroll-view';
import type { BorderStyle } from './borderStyle';
import { TabRow } from './cells';
import { LazyTableRows } from './LazyTableRows';
import { useTable2State } from './state';
import { Table } from './Table';
import { genRowStyle, minRowHeight } from './tableStyles';

/** Table that scrolls horizontally as a whole. */
export function PlainTable() {
  const table = useTable2State();
  const { styles: looks, tableHead, widthArr } = table;
  const scroller = useRef<ScrollView>(null);
  useMouseDragScroll(scroller);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      style={[styles.scroller, table.style]}
      contentContainerStyle={styles.scrolled}
    >
      <Table borderStyle={table.borderStyle} style={styles.content}>
        <TabRow
          data={tableHead}
          widthArr={widthArr}
          style={[looks.head, table.tableHeadStyle]}
          textStyle={[looks.text, table.tableHeadTextStyle]}
        />
        <Rows />
      </Table>
    </ScrollView>
  );
}

/** Rows of the table. `borderStyle` is set by the surrounding `Table`. */
function Rows({ borderStyle }: { borderStyle?: BorderStyle }) {
  // By default `tableData` ends with the summary row, so `rowStyle` is called for that row too.
  // With 10 rows on the page, the summary has index 10.
  const { styles: looks, tableData, widthArr, rowStyle } = useTable2State();

  // `rowHeight` is only the minimum height of a row. A full block of 15 waiting rows reserves 600
  // points, and the table grows if the rendered rows turn out taller.
  return (
    <LazyTableRows
      count={tableData.length}
      rowHeight={minRowHeight}
      renderRow={index => (
        <TabRow
          key={index}
          borderStyle={borderStyle}
          data={tableData[index]}
          widthArr={widthArr}
          style={[looks.row, rowStyle?.(index)]}
          textStyle={looks.text}
          rowTextStyle={genRowStyle(tableData[index].length)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  content: { flexGrow: 1 },
  // Prevents stretching, which would trigger a layout of the whole table for every added row.
  scrolled: { flexGrow: 1, alignItems: 'flex-start' },
});
