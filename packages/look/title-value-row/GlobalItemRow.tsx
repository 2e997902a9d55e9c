import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

export type GlobalItemRowProps = {
  title: string;
  /** Elements are rendered unchanged; other values are rendered as text. */
  value: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  valueContainerStyle?: StyleProp<ViewStyle>;
};

/** Row with a title and a value in two columns. Set their widths with the container styles. */
export const GlobalItemRow = (row: GlobalItemRowProps) => (
  <View style={styles.row}>
    <View style={[styles.titleSide, row.titleContainerStyle]}>
      <Text style={[styles.title, row.titleStyle]}>{row.title}</Text>
    </View>
    <View style={[styles.valueSide, row.valueContainerStyle]}>
      {isValidElement(row.value) ? row.value : <Text style={[styles.value, row.valueStyle]}>{row.value}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginVertical: 2 },
  titleSide: { width: '30%' },
  valueSide: { width: '70%' },
  title: { fontSize: 14, color: Palette.Text.Subordinate },
  value: { fontSize: 14, color: Palette.Text.Primary },
});
