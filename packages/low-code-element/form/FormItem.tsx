/*
 * Lays out a form element as a label and its content, and holds the title styling that other
 * elements reuse. `FormItem` derives the layout from `labelPos` and hands the props it doesn't
 * name itself to `titleStyle` for the label text. It keeps no state and stores no value; that is
 * left to the element that passes the content as `children`.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { type ElementProps, type ElementStatus, toDisplayText, toPositiveNumber } from '../element';

export type TitleStyles = {
  titleColor?: string;
  titleFontSize?: unknown;
  titleFontWeight?: TextStyle['fontWeight'];
};

export const titleStylePropNames = ['titleColor', 'titleFontSize', 'titleFontWeight'];

export type FormElementProps = ElementProps &
  TitleStyles & {
    status?: ElementStatus;
    label?: unknown;
    /** "row" shows the label beside the content, "column" above it. If missing, there is no label. */
    labelPos?: 'row' | 'column';
    labelLength?: unknown;
    required?: boolean;
  };

type FormItemProps = Omit<FormElementProps, keyof ElementProps> & {
  style?: StyleProp<ViewStyle>;
  /** Instead of shrinking, the content moves below the label if there isn't enough space beside it. */
  isWide?: boolean;
  children?: ReactNode;
};

/** Layout of a form element: the label with the content beside or below it. */
export function FormItem({
  status,
  label,
  labelPos,
  labelLength,
  required = false,
  isWide = false,
  style,
  children,
  ...title
}: FormItemProps) {
  const text = toDisplayText(label);
  const isColumn = labelPos === 'column';
  // In a row, an empty label still takes up its width, 100 by default, so the content lines up
  // with that of labelled rows. In a column, an empty label is left out. Without `labelPos`, the
  // content gets the row layout with no label.
  const hasLabel = labelPos === 'row' || (isColumn && text !== '');

  return (
    <View style={[styles.item, !isColumn && [styles.row, isWide && styles.wrapping], style]}>
      {hasLabel && (
        <View style={styles.label}>
          <Text style={styles.mark}>{required ? '*' : ''}</Text>
          <Text
            style={[
              isColumn ? styles.shrinking : { width: toPositiveNumber(labelLength) ?? 100 },
              titleStyle(title),
              status === 'disabled' && styles.disabled,
            ]}
          >
            {text}
          </Text>
        </View>
      )}
      <View style={isColumn ? styles.below : isWide ? styles.whole : styles.beside}>{children}</View>
    </View>
  );
}

/**
 * Empty colours and weights and unusable sizes fall back to the defaults here. `FormItem` places
 * its disabled colour after this style, so that colour wins over `titleColor`.
 */
export const titleStyle = ({ titleColor, titleFontSize, titleFontWeight }: TitleStyles): TextStyle => ({
  color: toDisplayText(titleColor) || Palette.Text.Normal,
  fontSize: toPositiveNumber(titleFontSize) ?? 16,
  fontWeight: (toDisplayText(titleFontWeight) || 'normal') as TextStyle['fontWeight'],
});

/**
 * `below` is indented by 10, the width of `mark`, so content under a label starts below its text,
 * not below the asterisk.
 */
const styles = StyleSheet.create({
  item: { width: '100%', minHeight: 44, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexDirection: 'row' },
  mark: { width: 10, fontSize: 16, color: Palette.Theme.Danger },
  shrinking: { flexShrink: 1 },
  disabled: { color: Palette.Text.Tip },
  wrapping: { flexWrap: 'wrap', justifyContent: 'space-between', alignContent: 'center', rowGap: 4 },
  beside: { flex: 1, minWidth: 0, marginLeft: 8 },
  whole: { flexShrink: 1, marginLeft: 10 },
  below: { marginTop: 8, paddingLeft: 10 },
});
