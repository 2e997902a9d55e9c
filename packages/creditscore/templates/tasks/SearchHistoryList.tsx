/*
 * Shows earlier search texts as wrapping, pressable entries under a heading. It keeps no state: a
 * pressed entry hands its text to `onClick`, and the delete button only calls `onDeleteClick`, so
 * the owner of `data` has to clear the list.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import { CreditscoreIconFont } from '../../look/icons';

type SearchHistoryListProps = {
  /**
   * Entries are taken from the front, in the given order. Each text is also the React key, so the
   * texts must be unique.
   */
  data?: string[];
  /** Maximum number of entries to show. */
  maxLength?: number;
  canDelete?: boolean;
  onDeleteClick?: () => void;
  onClick: (text: string) => void;
};

/**
 * Without entries the result is `false`, which React renders as nothing, so the heading disappears
 * too. With 12 entries and the default `maxLength`, the last 2 are left out.
 */
export const SearchHistoryList = ({
  data = [],
  maxLength = 10,
  canDelete = false,
  onDeleteClick,
  onClick,
}: SearchHistoryListProps) =>
  data.length > 0 && (
    <View style={styles.history}>
      <View style={styles.header}>
        <Text style={styles.title}>历史搜索记录</Text>
        {canDelete && (
          <Touchable aria-label="清空历史搜索记录" hitSlop={14} onPress={onDeleteClick}>
            <CreditscoreIconFont name="creditscore-search_history_delete" size={16} color={Colors.SecondaryFontColor} />
          </Touchable>
        )}
      </View>
      <View style={styles.entries}>
        {data.slice(0, maxLength).map(text => (
          <Touchable key={text} hitSlop={{ top: 6, bottom: 6 }} onPress={() => onClick(text)} style={styles.entry}>
            <Text numberOfLines={1} style={styles.text}>
              {text}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );

const styles = StyleSheet.create({
  history: { paddingHorizontal: 15, paddingTop: 20 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 16, color: Colors.PrimaryFontColor },
  entries: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginTop: 8 },
  entry: { maxWidth: '100%', paddingVertical: 8 },
  text: { fontSize: 14, color: Colors.SecondaryFontColor },
});
