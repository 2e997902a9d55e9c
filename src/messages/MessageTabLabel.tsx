import { Colors } from '@pelloq/business/look';
import { Badge } from '@pelloq/ui-kit/badge';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { CATEGORY_ALL, type MessageCardKey } from './counts';
import { sum, useMessageContext } from './MessageContext';

type MessageTabLabelProps = {
  focused: boolean;
  title: string;
  /** Shown until a live count is known. */
  count: number;
  /** The card that the tab belongs to. */
  tabKey: MessageCardKey;
  appCode: string;
};

export function MessageTabLabel({ focused, title, count, tabKey, appCode }: MessageTabLabelProps) {
  const { messageCounts, todoCounts } = useMessageContext();
  const counts = tabKey === 'message' ? messageCounts : tabKey === 'pending' ? todoCounts : undefined;
  const shown = (counts && (appCode === CATEGORY_ALL ? sum(counts) : counts[appCode])) ?? count;

  return (
    <View style={styles.label}>
      <Text numberOfLines={1} style={[styles.title, focused && styles.focused]}>
        {title}
      </Text>
      {shown > 0 && (
        <Badge
          content={shown}
          color="rgba(2, 126, 204, 0.10)"
          textColor={Colors.PrimaryColor}
          countStyle={styles.count}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { fontSize: 14, color: Colors.PrimaryFontColor },
  focused: { color: Colors.PrimaryColor, fontWeight: 'bold' },
  count: { fontSize: 10 },
});
