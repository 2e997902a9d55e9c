/*
 * Shows a multiline input with a length counter, or plain text if disabled. The caller owns the
 * value: `onChangeValue` delivers the truncated text, which has to come back as `value`. The input
 * may briefly show more than that while a character is being composed, so the counter and the
 * callbacks use `value`, not the displayed text.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../text';
import { TextInput } from '../text-input';
import { Palette, useComponentColors } from '../theme';
import { useLengthLimitedInput } from './useLengthLimitedInput';

export type TextAreaProps = {
  'aria-label'?: string;
  value?: string;
  /** Called with the new text, truncated to `maxLength`. */
  onChangeValue: (text: string) => void;
  maxLength?: number;
  /**
   * Hides the counter. It counts UTF-16 code units, so '1234😀' has a length of 6.
   */
  hideMaxLength?: boolean;
  /** Shows the value as read-only text. */
  disabled?: boolean;
  placeholder?: string;
  placeholderTextColor?: string;
  /** Only `height` and `maxHeight` are used. Without `maxHeight` the input grows with its text. */
  textInputStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onSubmitEditing?: (value?: string) => void;
  onBlur?: (value?: string) => void;
};

/**
 * The input is a component of its own, so its hooks run just while the area is editable. Switching
 * `disabled` on unmounts it and discards its local state.
 */
export function TextArea({ disabled = false, ...area }: TextAreaProps) {
  const { textColor } = useComponentColors('TextArea');
  if (!disabled) return <EditableArea {...area} />;
  return (
    <View style={[styles.area, area.style]}>
      <Text style={[styles.text, { color: textColor }]}>{area.value}</Text>
    </View>
  );
}

function EditableArea({
  'aria-label': accessibilityLabel,
  value,
  onChangeValue,
  maxLength = 200,
  hideMaxLength = false,
  placeholder,
  placeholderTextColor = Palette.Text.Subordinate,
  textInputStyle,
  style,
  onSubmitEditing,
  onBlur,
}: Omit<TextAreaProps, 'disabled'>) {
  const { wordSizeColor } = useComponentColors('TextArea');
  const { area, field } = useLengthLimitedInput({ value, maxLength, onChangeText: onChangeValue });

  // `flatten` returns undefined if no style is given, hence the empty object.
  const { height, maxHeight } = StyleSheet.flatten(textInputStyle) ?? {};
  // A height of 120 becomes a minimum of 100 for the input. Percentages and missing sizes give
  // undefined, so the minimum falls back to 70 and the maximum is dropped.
  const toInputHeight = (size: unknown) => (typeof size === 'number' ? size - 20 : undefined);

  return (
    <View ref={area} style={[styles.area, styles.editable, style]}>
      <TextInput
        {...field}
        aria-label={accessibilityLabel}
        multiline
        clearVisible={false}
        keyboardType="default"
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        onSubmitEditing={() => onSubmitEditing?.(value)}
        onBlur={() => {
          // This handler replaces the `onBlur` that came with `{...field}`, so it has to call that
          // one itself.
          field.onBlur();
          onBlur?.(value);
        }}
        style={[
          styles.text,
          styles.field,
          { minHeight: toInputHeight(height) ?? 70, maxHeight: toInputHeight(maxHeight) },
        ]}
      />
      {hideMaxLength ? null : (
        <Text style={[styles.counter, { color: wordSizeColor }]}>
          {value?.length ?? 0}/{maxLength}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    backgroundColor: Palette.Ribs.Background,
    borderRadius: 3,
    paddingTop: 10,
    paddingBottom: 20,
    paddingHorizontal: 15,
  },
  editable: { minHeight: 90 },
  text: { fontSize: 14 },
  field: { textAlignVertical: 'top', paddingBottom: 15 },
  counter: { position: 'absolute', right: 10, bottom: 5, fontSize: 12, lineHeight: 13 },
});
