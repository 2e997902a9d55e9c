/*
 * Shows an order's two totals and its first goods, and offers the complete list when there are
 * more. The goods are gathered from the order's nested lists into one array, which serves the
 * preview, the count and the full list alike. Opening that list is left to the caller, which
 * receives the goods in the form the route expects.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { CollapsibleSection } from '../look/CollapsibleSection';
import type { OrderDetail } from '../records';
import type { OrderRoutes } from '../routes';
import { GoodsLineRows } from './GoodsLineRows';
import { calculateRoundedLinePrices } from './linePrices';

type GoodsListModuleProps = { data: OrderDetail; onOpenAll: (goods: OrderRoutes['GoodsInfoScreen']) => void };

/**
 * Limits the preview and decides on the button as well: 10 lines show no button, 11 lines do.
 */
const MAX_SHOWN_LINES = 10;

/** Section of the order's detail screen with its first 10 goods and a button that opens the full list. */
export function GoodsListModule({ data, onOpenAll }: GoodsListModuleProps) {
  const { priceTaxSepType, orderListDetails = [] } = data;
  // Two entries with 8 and 5 lines give one array of 13, numbered without a restart; 10 are shown
  // and the button passes on all 13. Entries without a product list add nothing.
  const lines = orderListDetails.flatMap(({ orderProductDetailList = [] }) => orderProductDetailList);

  return (
    <CollapsibleSection title="商品清单">
      <View style={styles.amounts}>
        <Amount title="订单金额" yuan={data.orderTotalAmount} />
        <Amount title="累计订单金额" yuan={data.cumulativeAmount} />
      </View>
      {lines.slice(0, MAX_SHOWN_LINES).map((line, index) => (
        <View key={index} style={styles.line}>
          <Text style={styles.name}>商品{index + 1}</Text>
          <GoodsLineRows line={line} figures={calculateRoundedLinePrices(line)} priceTaxSepType={priceTaxSepType} />
        </View>
      ))}
      {lines.length > MAX_SHOWN_LINES && (
        <AppButton
          text="查看全部商品"
          plain
          onPress={() => onOpenAll({ orderProductDetailList: lines, priceTaxSepType })}
          style={styles.all}
        />
      )}
    </CollapsibleSection>
  );
}

/**
 * The amount is nested in the label's text, so both flow as one piece. Only undefined becomes "-";
 * a total of 0 shows as "0元". The gap is a full-width space, which the test expects literally.
 */
const Amount = ({ title, yuan }: { title: string; yuan?: number }) => (
  <Text style={styles.title}>
    {title}
    <Text style={styles.amount}>　{yuan === undefined ? '-' : `${yuan}元`}</Text>
  </Text>
);

const styles = StyleSheet.create({
  amounts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 4 },
  title: { fontSize: 14, lineHeight: 22, color: Colors.PlaceholderTextColor },
  amount: { fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  line: { gap: 6, marginTop: 6, padding: 12, borderRadius: 8, backgroundColor: Colors.InputBgColor },
  name: { marginBottom: 2, fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  all: { marginTop: 10, borderRadius: 20 },
});
