/*
 * Shows performance scores and warnings as ranked tables. Each exported table only maps its
 * records to columns and cells, and `TopTable` does the rest: it numbers the rows, fills in for an
 * empty list and remembers the pressed row. The rank comes from the order of the list, so callers
 * must pass the records already sorted.
 */
import { ShadowDefault } from '@pelloq/look/shadow';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import type { PerformanceScoreItem, WarningItem } from './boardRecords';

export const PerformanceTopTable = ({
  performanceScoreList = [],
}: {
  performanceScoreList?: PerformanceScoreItem[];
}) => (
  <TopTable
    columns={[rank, supplier, { name: '品类', width: 80 }, { name: '月得分', width: 60 }]}
    rows={performanceScoreList.map(({ supplierName, categoryName, score, organizationName }) => ({
      cells: [supplierName, categoryName, score],
      organizationName,
    }))}
  />
);

export const WarningTopTable = ({ warningList = [] }: { warningList?: WarningItem[] }) => (
  <TopTable
    columns={[rank, supplier, { name: '预警等级', width: 96 }]}
    rows={warningList.map(({ supplierName, warningLevelDesc, organizationName }) => ({
      cells: [supplierName, warningLevelDesc],
      organizationName,
    }))}
  />
);

type Column = {
  name: string;
  /** Width of the column. Without a width, the column fills the remaining space. */
  width?: number;
};

/**
 * Has no counterpart in `Row.cells`, because `TopTable` puts the row number in front. This column
 * must therefore come first.
 */
const rank: Column = { name: '排名', width: 40 };
const supplier: Column = { name: '分供方名称' };

/**
 * `cells` must follow the order of the columns after the rank, since texts and columns are matched
 * by index.
 */
type Row = { cells: (string | number | undefined)[]; organizationName?: string };

/** Table with ranked rows. The row that was pressed last is highlighted and shows its organisation. */
function TopTable({ columns, rows }: { columns: Column[]; rows: Row[] }) {
  // Holds a position, not a record. When the rows change, the highlight stays at the same
  // position.
  const [pressed, setPressed] = useState<number>();
  // An empty list still gets one row. With the three columns of the warning table, it has two
  // undefined cells and reads 1, --, --.
  const shown = rows.length > 0 ? rows : [{ cells: columns.slice(1).map(() => undefined) }];

  return (
    <View style={styles.table}>
      <View style={styles.header}>
        <Cells columns={columns} texts={columns.map(({ name }) => name)} isHeader />
      </View>
      {shown.map(({ cells, organizationName }: Row, position) => {
        const isPressed = position === pressed;
        // Pressing the highlighted row again keeps it highlighted.
        const mark = () => setPressed(position);
        const content = (
          <>
            <Cells columns={columns} texts={[position + 1, ...cells]} />
            {isPressed && organizationName && <Text style={styles.organization}>所属组织:{organizationName}</Text>}
          </>
        );
        return (
          <Touchable
            key={position}
            onPressIn={mark}
            // Without `onPress`, browsers don't report short taps to `onPressIn`.
            onPress={mark}
            style={position < shown.length - 1 && !isPressed && styles.divided}
          >
            {isPressed ? <ShadowDefault style={styles.card}>{content}</ShadowDefault> : content}
          </Touchable>
        );
      })}
    </View>
  );
}

type CellsProps = { columns: Column[]; texts: (string | number | undefined)[]; isHeader?: boolean };

/**
 * Header and rows both use this component, so their columns line up. Column names serve as keys
 * and must differ within a table. Only null and undefined become dashes; a score of 0 is shown as
 * 0.
 */
const Cells = ({ columns, texts, isHeader }: CellsProps) => (
  <View style={styles.row}>
    {columns.map(({ name, width }, index) => (
      <Text
        key={name}
        numberOfLines={1}
        style={[styles.cell, width === undefined ? styles.rest : { width }, isHeader && styles.headerCell]}
      >
        {texts[index] ?? '--'}
      </Text>
    ))}
  </View>
);

/**
 * The left margin of `organization` is the rank column's 40 plus a cell's padding of 10, so the
 * organisation starts right below the supplier's name.
 */
const styles = StyleSheet.create({
  table: { marginHorizontal: 15, marginBottom: 10 },
  header: { borderRadius: 4, backgroundColor: Colors.PrimaryBgColor },
  row: { flexDirection: 'row', paddingVertical: 10 },
  cell: { paddingLeft: 10, fontSize: 13, lineHeight: 18, color: Colors.PrimaryFontColor },
  rest: { flex: 1 },
  headerCell: { fontSize: 12, color: Colors.PlaceholderTextColor },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Colors.DivideBorderColor },
  card: { marginBottom: 10 },
  organization: {
    marginTop: -4,
    marginBottom: 10,
    marginLeft: 50,
    marginRight: 10,
    fontSize: 13,
    lineHeight: 18,
    color: Colors.PlaceholderTextColor,
  },
});
