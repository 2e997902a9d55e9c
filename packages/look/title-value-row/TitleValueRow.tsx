import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

export type TitleValueRowProps = {
  /** Strings get the row's default text style; elements are rendered unchanged. */
  title: ReactNode;
  value: ReactNode;
  /** Text to show if the value is missing. */
  empty?: string;
  /** "vertical" puts the value below the title. */
  direction?: 'horizontal' | 'vertical';
  /** Whether the user can select and copy the value. */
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
  // Without `minWidth: 0`, a long number without spaces would make the row too wide instead of wrapping.
  fill: { flex: 1, minWidth: 0 },
});
