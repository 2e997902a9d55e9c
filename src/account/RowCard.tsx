import { Colors } from '@pelloq/look';
import { type CellProps, ListCell } from '@pelloq/ui-kit/cell';
import { ownSize } from '@pelloq/ui-kit/own-size';
import { StyleSheet } from 'react-native';

/** Rows of the account on a card of their own, whose lines begin where the texts do. */
export const RowCard = ({ rows }: { rows: CellProps[] }) => (
  <ListCell card offSet={{ left: 10, right: 10 }} dataSource={rows.map(row => ({ ...look, ...row }))} />
);

const styles = StyleSheet.create({
  // A long value wraps before a title does.
  left: { ...ownSize, maxWidth: '65%' },
  title: { fontSize: 15, lineHeight: 22 },
  value: { fontSize: 14, lineHeight: 22, color: Colors.PlaceholderTextColor },
});

const look = { leftStyle: styles.left, titleStyle: styles.title, valueStyle: styles.value };
