import { useApplicationContext } from '@pelloq/application';
import { Colors } from '@pelloq/business/look';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { orderAmount } from './orderAmount';

type OrderCardProps = {
  name?: string;
  status?: string;
  number?: string;
  purchaser?: string;
  project?: string;
  time?: string;
  /** In yuan. */
  amount?: number;
  onPress: () => void;
  /** What can be done with the order. */
  children?: ReactNode;
};

export function OrderCard({
  name,
  status,
  number,
  purchaser,
  project,
  time,
  amount,
  onPress,
  children,
}: OrderCardProps) {
  const { primaryColor } = useApplicationContext();
  return (
    <View style={styles.card}>
      <Touchable onPress={onPress} style={styles.order}>
        <View style={styles.heading}>
          <Text numberOfLines={1} style={styles.name}>
            {name || '-'}
          </Text>
          {status && <LightBgTag title={status} color={primaryColor} />}
        </View>
        <TitleValueRow {...line} title="订单编号" value={number} />
        <TitleValueRow {...line} title="所属组织" value={purchaser} />
        <TitleValueRow {...line} title="收货项目" value={project} />
        <TitleValueRow {...line} title="下单日期" value={time} />
      </Touchable>
      <View style={styles.footer}>
        <Pressable accessible={false} onPress={onPress} style={styles.rest}>
          <Text style={styles.amount}>{orderAmount(amount)}</Text>
        </Pressable>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: Colors.White },
  order: { gap: 7, paddingHorizontal: 14, paddingTop: 14 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 2 },
  name: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  label: { width: 56, marginRight: 12, fontSize: 13, lineHeight: 19, color: Colors.PlaceholderTextColor },
  value: { fontSize: 13, lineHeight: 19, color: Colors.PrimaryFontColor },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 14,
  },
  rest: { flex: 1, justifyContent: 'center', minHeight: 50, paddingHorizontal: 14 },
  amount: { fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
});

const line = { empty: '-', titleStyle: styles.label, valueStyle: styles.value };
