import { Colors } from '@pelloq/look';
import { type CellProps, ListCell } from '@pelloq/ui-kit/cell';
import { contentSizeStyle } from '@pelloq/ui-kit/content-size-style';
import { StyleSheet } from 'react-native';

/** Card with a list of rows. The divider lines are aligned with the text. */
export const RowCard = ({ rows }: { rows: CellProps[] }) => (
  <ListCell card offSet={{ left: 10, right: 10 }} dataSource={rows.map(row => ({ ...look, ...row }))} />
);

const styles = StyleSheet.create({
  // Limits the title's width, so that a long value wraps before the title does.
  left: { ...contentSizeStyle, maxWidth: '65%' },
  title: { fontSize: 15, lineHeight: 22 },
  value: { fontSize: 14, lineHeight: 22, color: Colors.PlaceholderTextColor },
});

const look = { leftStyle: styles.left, titleStyle: styles.title, valueStyle: styles.value };
