import { Colors } from '@pelloq/look';
import { Cell, type CellProps } from '@pelloq/ui-kit/cell';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';

type FormRowProps = Pick<CellProps, 'title' | 'value' | 'required'>;

/** Row with a title and a form control. The title column has a fixed width, so that the controls line up. */
export const FormRow = ({ title, value, required }: FormRowProps) => (
  <Cell
    title={title}
    required={required}
    value={value}
    style={styles.row}
    leftStyle={[styles.title, required && styles.besideStar]}
    rightStyle={styles.control}
    titleStyle={styles.text}
    valueStyle={styles.text}
  />
);

export const FormTitle = ({ text }: { text: string }) => (
  <Text role="heading" style={styles.heading}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingVertical: 6, paddingHorizontal: 16 },
  title: { flex: 0, flexBasis: 'auto', width: 102, paddingRight: 0 },
  // The star that marks required fields takes up 12 of the column's 102 points.
  besideStar: { width: 90 },
  control: { paddingLeft: 0 },
  text: { fontSize: 14, color: Colors.PrimaryFontColor },
  heading: {
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 16,
    fontSize: 16,
    fontWeight: 'bold',
    color: Colors.PrimaryFontColor,
  },
});
