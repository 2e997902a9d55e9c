import { Text } from '@pelloq/ui-kit/text';
import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native';
import { Colors } from '../look';
import { type MessageCardKey, onCountConvert } from './counts';
import { sum, useMessageContext } from './MessageContext';

export type MessageSummaryItem = {
  key: MessageCardKey;
  name: string;
  /** Below 0 no number shows. */
  count?: number;
  icon: ImageSourcePropType;
  backgroundColor: string;
  borderColor: string;
};

type MessageSummaryCardProps = {
  item: MessageSummaryItem;
  activeKey: MessageCardKey;
  onTabChange: (key: MessageCardKey) => void;
};

export function MessageSummaryCard({ item, activeKey, onTabChange }: MessageSummaryCardProps) {
  const { messageCounts, todoCounts } = useMessageContext();
  const isActive = item.key === activeKey;
  const liveCounts = item.key === 'message' ? messageCounts : item.key === 'pending' ? todoCounts : undefined;
  const count = liveCounts ? sum(liveCounts) : item.count;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: isActive }}
      onPress={() => onTabChange(item.key)}
      style={[
        styles.card,
        { backgroundColor: item.backgroundColor, borderColor: isActive ? item.borderColor : 'transparent' },
      ]}
    >
      <Text style={styles.name}>{item.name}</Text>
      <Text style={styles.count}>{count !== undefined && count >= 0 ? onCountConvert(count) : ''}</Text>
      <Image source={item.icon} style={styles.icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, height: 68, paddingHorizontal: 10, paddingVertical: 9, borderRadius: 8, borderWidth: 1 },
  name: { fontSize: 12, color: Colors.PrimaryFontColor },
  count: { marginTop: 4, fontSize: 18, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  icon: { position: 'absolute', right: 8, bottom: 8, width: 20, height: 20 },
});
