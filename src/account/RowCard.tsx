import { Colors } from '@pelloq/business/look';
import { type CellProps, ListCell } from '@pelloq/ui-kit/cell';
import { StyleSheet } from 'react-native';

/** Rows of the account on a card of their own, whose lines begin where the texts do. */
export const RowCard = ({ rows }: { rows: CellProps[] }) => (
  <ListCell card offSet={{ left: 10, right: 10 }} dataSource={rows.map(row => ({ ...look, ...row }))} />
);

const styles = StyleSheet.create({
  // A long value wraps before a title does. Without `flex` a phone would leave the title no width.
  left: { flex: 0, flexGrow: 0, flexShrink: 0, flexBasis: 'auto', maxWidth: '65%' },
  title: { fontSize: 15, lineHeight: 22 },
  value: { fontSize: 14, lineHeight: 22, color: Colors.PlaceholderTextColor },
});

const look = { leftStyle: styles.left, titleStyle: styles.title, valueStyle: styles.value };
