/*
 * Renders paged orders of either source: the pager supplies the data and loading, and the caller's
 * `renderOrder` draws each row. Rows need only an `orderNo`, which goes into their keys.
 */
import { QueryPagingList } from '@pelloq/business/paged-list';
import type { QueryPagingResult } from '@pelloq/http';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type OrderRowsProps<Row> = { pager: QueryPagingResult<Row>; renderOrder: (order: Row) => ReactElement };

export function OrderRows<Row extends { orderNo: string }>({ pager, renderOrder }: OrderRowsProps<Row>) {
  // Added to the usual 12, so that the last row can scroll clear of the screen's bottom edge: an
  // inset of 34 gives 46.
  const { bottom } = useSafeAreaInsets();
  return (
    <QueryPagingList
      {...pager}
      // While one reads on, new orders move the others onto the next page, where they come a second time.
      keyExtractor={({ orderNo }, index) => `${orderNo} ${index}`}
      renderItem={({ item }) => renderOrder(item)}
      ItemSeparatorComponent={() => <View style={styles.gap} />}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 12 }]}
    />
  );
}

const styles = StyleSheet.create({
  content: { padding: 12 },
  gap: { height: 10 },
});
