import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export type GridProps<Item> = {
  dataSource: readonly Item[];
  /** Cells in a row. */
  column: number;
  renderItem: (item: Item, index: number) => ReactNode;
};

/** Lays items out in rows of equal cells; the last row may be partly filled. */
export function Grid<Item>({ dataSource, column, renderItem }: GridProps<Item>) {
  // Rounded down, or three thirds would not fit into a row.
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
