import { Colors } from '@pelloq/look';
import { Cell, type CellProps } from '@pelloq/ui-kit/cell';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';

type FormRowProps = Pick<CellProps, 'title' | 'value' | 'required'>;

/** A control beside its title; without a title column of the same width the controls would not line up. */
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
  // The star and its margin are 12 wide.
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
