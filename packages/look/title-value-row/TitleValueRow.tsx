import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

export type TitleValueRowProps = {
  /** Texts are drawn in the row's own styles, elements as they are. */
  title: ReactNode;
  value: ReactNode;
  /** Stands in the place of a missing value. */
  empty?: string;
  /** "vertical" puts the value below the title. */
  direction?: 'horizontal' | 'vertical';
  /** Whether the value can be marked and copied. */
  selectable?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
};

export function TitleValueRow({
  title,
  value,
  empty,
  direction = 'horizontal',
  selectable,
  style,
  titleStyle,
  valueStyle,
}: TitleValueRowProps) {
  const horizontal = direction === 'horizontal';
  const shown = value === undefined || value === null || value === '' ? empty : value;
  return (
    <View style={[horizontal && styles.row, style]}>
      {isText(title) ? <Text style={[horizontal && styles.title, titleStyle]}>{title}</Text> : title}
      {isText(shown) ? (
        <Text selectable={selectable} style={[styles.value, horizontal && styles.fill, valueStyle]}>
          {shown}
        </Text>
      ) : (
        shown
      )}
    </View>
  );
}

const isText = (node: ReactNode) => typeof node === 'string' || typeof node === 'number';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  title: {
    flexShrink: 0,
    width: 100,
    marginRight: 20,
    fontSize: 14,
    lineHeight: 22,
    color: Palette.Text.Subordinate,
  },
  value: { fontSize: 14, lineHeight: 22, color: Palette.Text.Primary },
  // What has no blank to break at, such as a long number, breaks anywhere.
  fill: { flex: 1, minWidth: 0 },
});
