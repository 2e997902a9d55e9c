import { Colors } from '@pelloq/look';
import { Badge } from '@pelloq/ui-kit/badge';
import { colorToRGBA } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { CATEGORY_ALL, type MessageCardKey, type MessageSubTab } from './counts';
import { getNoticeTotal, useMessageContext } from './MessageContext';

/** Returns the tabs of a card with their current counts, if those have been loaded. */
export function useTabsWithCounts(card: MessageCardKey, tabs: MessageSubTab[]) {
  const { messageCounts, todoCounts } = useMessageContext();
  const counts = card === 'message' ? messageCounts : card === 'pending' ? todoCounts : undefined;
  if (!counts) return tabs;
  // The tabs can come from an earlier response than the counts, so the count of an application may be missing.
  const getCount = (key: string) => (key === CATEGORY_ALL ? getNoticeTotal(counts) : (counts.applications?.[key] ?? 0));
  return tabs.map(tab => ({ ...tab, count: getCount(tab.key) }));
}

type MessageTabLabelProps = { focused: boolean; title: string; count: number };

export const MessageTabLabel = ({ focused, title, count }: MessageTabLabelProps) => (
  <View style={styles.label}>
    <Text numberOfLines={1} style={[styles.title, focused && styles.focused]}>
      {title}
    </Text>
    {count > 0 && (
      <Badge
        content={count}
        color={colorToRGBA(Colors.PrimaryColor, 0.1)}
        textColor={Colors.PrimaryColor}
        countStyle={styles.count}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { fontSize: 14, color: Colors.PrimaryFontColor },
  focused: { color: Colors.PrimaryColor, fontWeight: 'bold' },
  count: { fontSize: 10 },
});
