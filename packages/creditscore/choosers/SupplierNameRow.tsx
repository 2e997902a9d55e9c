/*
 * Renders one pressable row with a supplier name, which turns bold and takes the primary colour
 * while selected. The parent owns the selection and passes it in.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors, DivideBorderStyles } from '../look';

type SupplierNameRowProps = { name: string; selected?: boolean; onPress?: () => void };

export const SupplierNameRow = ({ name, selected = false, onPress }: SupplierNameRowProps) => (
  <Touchable aria-pressed={selected} onPress={onPress} style={[styles.row, DivideBorderStyles.bottom]}>
    <Text style={[styles.name, selected && styles.selected]}>{name}</Text>
  </Touchable>
);

/**
 * A minimum height, not a fixed one, lets the row grow when a long name wraps.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: 52, marginLeft: 15, paddingRight: 15, paddingVertical: 12 },
  name: { fontSize: 16, lineHeight: 24, color: Colors.PrimaryFontColor },
  selected: { fontWeight: 'bold', color: Colors.PrimaryColor },
});
