/*
 * Lists the goods of an order as numbered cards, using only the route parameters and no request of
 * its own. Each card's figures are calculated while it renders, by calculateExactLinePrices; the
 * detail screen's section uses calculateRoundedLinePrices for the same rows.
 */
import { Colors } from '@pelloq/look';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { listScrollComponentProps } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { FlatList, StyleSheet, View } from 'react-native';
import type { OrderScreenProps } from '../routes';
import { GoodsLineRows } from './GoodsLineRows';
import { calculateExactLinePrices } from './linePrices';

export function GoodsInfoScreen({ route }: OrderScreenProps<'GoodsInfoScreen'>) {
  // These are the lines the detail screen had when the user opened the list. Since they are not
  // reordered here, the index can serve as key and as the visible number.
  const { orderProductDetailList, priceTaxSepType } = route.params;

  return (
    <FlatList
      {...listScrollComponentProps}
      data={orderProductDetailList}
      keyExtractor={(_, index) => `${index}`}
      renderItem={({ item, index }) => (
        <View style={styles.card}>
          <Text style={styles.name}>商品-{index + 1}</Text>
          <GoodsLineRows line={item} figures={calculateExactLinePrices(item)} priceTaxSepType={priceTaxSepType} />
        </View>
      )}
      ListEmptyComponent={<EmptyView title="暂无数据" />}
      style={styles.page}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { flexGrow: 1, gap: 10, padding: 12 },
  card: { gap: 6, padding: 14, borderRadius: 8, backgroundColor: Colors.White },
  name: { marginBottom: 2, fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
});
