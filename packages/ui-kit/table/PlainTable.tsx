import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useMouseDrag } from '../mouse-drag';
import { TabRow } from './cells';
import { useTable2State } from './state';
import { Table } from './Table';
import { genRowStyle } from './tableStyles';

/** All of the table scrolls sideways together. */
export function PlainTable() {
  const table = useTable2State();
  const { styles: looks, tableHead, widthArr } = table;
  const scroller = useRef<ScrollView>(null);
  useMouseDrag(scroller);

  return (
    <ScrollView ref={scroller} horizontal style={[styles.scroller, table.style]} contentContainerStyle={styles.content}>
      <Table borderStyle={table.borderStyle} style={styles.content}>
        <TabRow
          data={tableHead}
          widthArr={widthArr}
          style={[looks.head, table.tableHeadStyle]}
          textStyle={[looks.text, table.tableHeadTextStyle]}
        />
        {table.tableData.map((cells, index) => (
          <TabRow
            key={index}
            data={cells}
            widthArr={widthArr}
            style={[looks.row, table.rowStyle?.(index)]}
            textStyle={looks.text}
            rowTextStyle={genRowStyle(cells.length)}
          />
        ))}
      </Table>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  content: { flexGrow: 1 },
});
