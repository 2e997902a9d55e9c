/*
 * Draws one summary card and reports a press on it by its key. Its number comes from the shared
 * message context if that holds counts for this card, and otherwise from `item`, so it can change
 * without new statistics.
 */
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Image, StyleSheet } from 'react-native';
import { type MessageCardKey, onCountConvert } from './counts';
import type { MessageSummaryItem } from './getMessageSummaryCards';
import { getNoticeTotal, useMessageContext } from './MessageContext';

type MessageSummaryCardProps = {
  item: MessageSummaryItem;
  activeKey: MessageCardKey;
  onTabChange: (key: MessageCardKey) => void;
};

export function MessageSummaryCard({ item, activeKey, onTabChange }: MessageSummaryCardProps) {
  const { messageCounts, todoCounts } = useMessageContext();
  const isActive = item.key === activeKey;
  // The done and warning cards have no live counts and use `item.count`.
  const liveCounts = item.key === 'message' ? messageCounts : item.key === 'pending' ? todoCounts : undefined;
  // A sum of 0 falls back to the service's total: an empty application list with a total of 5
  // shows 5, while applications adding up to 2 with a total of 3 show 2.
  const count = liveCounts ? getNoticeTotal(liveCounts) || liveCounts.total : item.count;

  // An undefined or negative count leaves the number blank, 0 is shown as 0, and 120 becomes
  // `99+`.
  return (
    <Touchable
      aria-pressed={isActive}
      onPress={() => onTabChange(item.key)}
      style={[
        styles.card,
        { backgroundColor: item.backgroundColor, borderColor: isActive ? item.borderColor : 'transparent' },
      ]}
    >
      <Text style={styles.name}>{item.name}</Text>
      <Text style={styles.count}>{count !== undefined && count >= 0 ? onCountConvert(count) : ''}</Text>
      <Image source={item.icon} style={styles.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, height: 68, paddingLeft: 8, paddingVertical: 9, borderRadius: 8, borderWidth: 1 },
  name: { fontSize: 12, color: Colors.PrimaryFontColor },
  count: { marginTop: 4, fontSize: 18, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  icon: { position: 'absolute', right: 6, bottom: 8, width: 20, height: 20 },
});
