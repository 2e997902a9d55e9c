import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export type GridProps<Item> = {
  dataSource: readonly Item[];
  /** Number of columns. */
  column: number;
  renderItem: (item: Item, index: number) => ReactNode;
};

/** Arranges items in rows of equally wide cells. The last row may be incomplete. */
export function Grid<Item>({ dataSource, column, renderItem }: GridProps<Item>) {
  // Rounds down, since three widths of 33.34% wouldn't fit into one row.
  const width = `${Math.floor(10000 / column) / 100}%` as const;
  return (
    <View style={styles.grid}>
      {dataSource.map((item, index) => (
        <View key={index} style={{ width }}>
          {renderItem(item, index)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
