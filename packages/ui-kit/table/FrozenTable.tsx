import { useNativeDriver } from '@pelloq/platform/system';
import { isValidElement, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useMouseDragScroll } from '../mouse-drag';
import { keyboardTapProps, ScrollView } from '../scroll-view';
import { type BorderStyle, parseBorderStyle } from './borderStyle';
import { TabRow, type TabRowProps } from './cells';
import { LazyTableRows } from './LazyTableRows';
import { useTable2State } from './state';
import { Table } from './Table';
import { fixedColumnTextStyle, genRowStyle, minRowHeight } from './tableStyles';

type FrozenTableProps = {
  /** Column that stays visible on the left while the other columns scroll. */
  fixedColumn?: { cells: string[]; width: number; otherWidths: number[] };
};

/**
 * Table with a sticky header row, a fixed first column, or both. The fixed column and the other columns are in the same
 * vertical scroll view, so their rows stay aligned. The header follows the horizontal scrolling of the rows.
 */
export function FrozenTable({ fixedColumn }: FrozenTableProps) {
  const { sticky, style, borderStyle } = useTable2State();
  const [scrolled] = useState(() => new Animated.Value(0));
  const panes = { fixedColumn, scrolled };

  return (
    <View style={[styles.frame, style]}>
      {sticky && <Head {...panes} />}
      <ScrollView nestedScrollEnabled style={styles.rows}>
        <Table borderStyle={borderStyle}>
          {!sticky && <Head {...panes} />}
          <Rows {...panes} />
        </Table>
      </ScrollView>
    </View>
  );
}

type RowTextStyle = TabRowProps['rowTextStyle'];

type PanesProps = FrozenTableProps & {
  /** Horizontal scroll offset of the rows. */
  scrolled: Animated.Value;
  /** Set by the surrounding `Table`. */
  borderStyle?: BorderStyle;
};

function Head({ fixedColumn, scrolled, borderStyle }: PanesProps) {
  const { styles: looks, tableHead, tableHeadStyle, widthArr } = useTable2State();
  const row = { borderStyle, style: [looks.head, tableHeadStyle], textStyle: looks.text };
  const translateX = scrolled.interpolate({ inputRange: [0, 1], outputRange: [0, -1] });

  return (
    <View style={styles.panes}>
      {fixedColumn && <TabRow {...row} data={tableHead.slice(0, 1)} widthArr={[fixedColumn.width]} />}
      <View style={styles.window}>
        <Animated.View style={[styles.fill, { transform: [{ translateX }] }]}>
          <TabRow
            {...row}
            data={fixedColumn ? tableHead.slice(1) : tableHead}
            widthArr={fixedColumn ? fixedColumn.otherWidths : widthArr}
            style={[row.style, styles.fill]}
          />
        </Animated.View>
      </View>
    </View>
  );
}

function Rows({ fixedColumn, scrolled, borderStyle }: PanesProps) {
  const { styles: looks, tableData, rowStyle, widthArr } = useTable2State();
  const [rowHeight, setRowHeight] = useState(minRowHeight);
  const scroller = useRef<ScrollView>(null);
  useMouseDragScroll(scroller);

  const reportHeight = ({ nativeEvent }: LayoutChangeEvent) =>
    setRowHeight(highest => Math.max(highest, nativeEvent.layout.height));
  // Rows of the fixed column and of the other columns can't measure each other. So all rows get the height of the
  // highest one.
  const fullHeight = rowHeight + parseBorderStyle(borderStyle).top;
  const sharedHeight = fixedColumn && { minHeight: fullHeight };
  const measured = (cell: unknown) => (isValidElement(cell) ? <View onLayout={reportHeight}>{cell}</View> : cell);

  const renderRowCells = (
    cells: readonly unknown[],
    index: number,
    widths: readonly number[],
    rowTextStyle: RowTextStyle,
  ) => (
    <TabRow
      key={index}
      borderStyle={borderStyle}
      data={cells}
      widthArr={widths}
      style={[looks.row, sharedHeight, rowStyle?.(index)]}
      textStyle={looks.text}
      rowTextStyle={rowTextStyle}
      onLayout={fixedColumn && reportHeight}
    />
  );

  return (
    <View style={styles.panes}>
      {fixedColumn && (
        <View>
          <LazyTableRows
            count={fixedColumn.cells.length}
            rowHeight={fullHeight}
            renderRow={index =>
              renderRowCells([fixedColumn.cells[index]], index, [fixedColumn.width], () => fixedColumnTextStyle)
            }
          />
        </View>
      )}
      <Animated.ScrollView
        {...keyboardTapProps}
        ref={scroller}
        horizontal
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrolled } } }], { useNativeDriver })}
        style={styles.fill}
        contentContainerStyle={styles.scrolled}
      >
        <View style={styles.content}>
          <LazyTableRows
            count={tableData.length}
            rowHeight={fullHeight}
            renderRow={index => {
              const cells = tableData[index];
              const scrolling = fixedColumn ? cells.slice(1).map(measured) : cells;
              return renderRowCells(
                scrolling,
                index,
                fixedColumn?.otherWidths ?? widthArr,
                genRowStyle(scrolling.length),
              );
            }}
          />
        </View>
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexShrink: 1 },
  rows: { flexGrow: 0 },
  panes: { flexDirection: 'row' },
  window: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  // Prevents stretching, which would trigger a layout of the whole table for every added row.
  scrolled: { flexGrow: 1, alignItems: 'flex-start' },
});
