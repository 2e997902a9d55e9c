/*
 * Shows names as tags in a horizontal scroll view.
 */
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { StyleSheet } from 'react-native';

/**
 * Empty names are skipped. The others must be unique, because they serve as React keys.
 */
type TagRowProps = { names: string[]; color?: string };

/** Row of tags. Scrolls horizontally if they don't fit. */
export const TagRow = ({ names, color }: TagRowProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.content}
  >
    {names.filter(Boolean).map(name => (
      <LightBgTag key={name} title={name} color={color} />
    ))}
  </ScrollView>
);

/**
 * `flexGrow: 0` keeps the row from taking up free height in a column.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  content: { gap: 6 },
});
