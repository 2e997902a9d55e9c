/*
 * Shows one notice as a card with title, time and content, plus an unread dot and an action row
 * where they apply. The whole card is a single touchable, so the action row is just a label and a
 * press on it calls the same `onPress`.
 */
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { formatServerDate } from '@pelloq/look/date';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';

export type MessageCardData = {
  title: string;
  msgTime: number | string;
  msgContent: string;
  /**
   * The action row needs both this text and `appUrl`; if either is missing or empty, the row is
   * left out.
   */
  actionText?: string;
  appUrl?: string;
};

type MessageCardProps = { data: MessageCardData; isUnread?: boolean; onPress: () => void };

export function MessageCard({ data, isUnread = false, onPress }: MessageCardProps) {
  // The action row uses a ternary because `&&` would pass an empty `actionText` on as a child, and
  // React Native rejects strings outside a text element.
  return (
    <Touchable onPress={onPress} style={styles.card}>
      {isUnread && <View role="img" aria-label="未读" style={styles.dot} />}
      <View style={styles.heading}>
        <Text numberOfLines={1} style={styles.title}>
          {data.title}
        </Text>
        <Text style={styles.time}>{formatServerDate(data.msgTime)}</Text>
      </View>
      <Text style={styles.content}>{data.msgContent}</Text>
      {data.actionText && data.appUrl ? (
        <View style={[styles.action, DivideBorderStyles.top]}>
          <Text style={styles.actionText}>{data.actionText}</Text>
        </View>
      ) : null}
    </Touchable>
  );
}

/**
 * The dot spans 4 to 10 from the left, within the card's padding of 14, so it doesn't shift the
 * title. The action row's bottom margin of -14 cancels that padding at the lower edge.
 */
const styles = StyleSheet.create({
  card: { padding: 14, borderRadius: 8, backgroundColor: Colors.White },
  dot: {
    position: 'absolute',
    left: 4,
    top: 21,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: Colors.DangerColor,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 15, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  time: { fontSize: 12, color: Colors.PlaceholderTextColor },
  content: { marginTop: 8, fontSize: 14, lineHeight: 21, color: Colors.SecondaryFontColor },
  action: { marginTop: 12, marginBottom: -14, paddingVertical: 12 },
  actionText: { fontSize: 14, textAlign: 'center', color: Colors.PrimaryColor },
});
