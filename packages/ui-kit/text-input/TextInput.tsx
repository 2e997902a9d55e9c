/*
 * Wraps the platform's text input with theme colors, an error color, a clear button and a small
 * imperative handle. Typed text goes through `change` to the caller, and the button goes through
 * `clear`. The text itself isn't stored here: the caller's `value` decides whether the clear
 * button and the placeholder style apply and whether the screen counts as edited. What differs
 * between phones and browsers comes from `platformInput`.
 */
import { isValidElement, type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../icon';
import { useMarkScreenEditedWhile } from '../loading';
import { textInputLightTheme } from '../theme/colors/basics';
import { Palette } from '../theme/palette';
import { useComponentColorsWithDefaults } from '../theme/useComponentColorsWithDefaults';
import { Touchable } from '../touchable';
import {
  growingInputStyle,
  keepInputFocusProps,
  nativeLookInputStyle,
  preserveCaretPosition,
  setInputSelection,
} from './platformInput';

export type TextInputHandle = {
  focus: () => void;
  setSelection: (selection: { start: number; end: number }) => void;
};

export type TextInputProps = Omit<PlatformTextInputProps, 'ref'> & {
  /**
   * Receives the handle with `focus` and `setSelection`, not the platform's input itself.
   */
  ref?: Ref<TextInputHandle>;
  /** Additional style while the input is empty. */
  placeholderStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  error?: boolean;
  /** Whether to show a clear button while `value` isn't empty. */
  clearVisible?: boolean;
  /** Icon name or element for the clear button. */
  cleanIcon?: string | ReactElement;
  clearStyle?: StyleProp<ViewStyle>;
  /** Called after the clear button has emptied the input. A caller that controls `value` has to reset it here. */
  onRequestClear?: () => void;
  testIDs?: { textInput?: string; clearIcon?: string };
};

export function TextInput({
  ref,
  value,
  style,
  placeholderStyle,
  containerStyle,
  error = false,
  clearVisible = true,
  cleanIcon = 'icgeneral_clear_fill',
  clearStyle,
  textAlign,
  onChangeText,
  onRequestClear,
  testIDs,
  // Set explicitly, since browsers would otherwise show placeholders in the color of typed text.
  placeholderTextColor = Palette.Text.Subordinate,
  ...props
}: TextInputProps) {
  const field = useRef<PlatformTextInput>(null);
  const colors = useComponentColorsWithDefaults('TextInput', textInputLightTheme);
  // An input that can't be edited doesn't count, even if it has a value. `editable` is compared
  // with `false` because leaving it out means that the input is editable.
  useMarkScreenEditedWhile(Boolean(value) && !props.readOnly && props.editable !== false);

  // Both methods read `field.current` when they are called, so they do nothing while no input is
  // mounted.
  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    setSelection({ start, end }) {
      if (field.current) setInputSelection(field.current, start, end);
    },
  }));

  // The caret has to be noted before `onChangeText`, as the caller may replace the text there. In
  // a browser, if "12345" is typed with the caret at 2, the caret is 3 characters from the end. If
  // the caller then shows "12,345", the caret moves to 6 - 3 = 3, still before the "3".
  function change(text: string) {
    if (field.current) preserveCaretPosition(field.current);
    onChangeText?.(text);
  }

  // Empties the platform's input first and then tells the caller. `onChangeText` isn't called from
  // here, so callers that keep the text in their state depend on `onRequestClear`.
  function clear() {
    field.current?.clear();
    onRequestClear?.();
  }

  // `props` are spread before `ref`, `value`, `onChangeText` and `style`, so they can't replace
  // these, but they can override `allowFontScaling` and `testID`. In the style array,
  // `placeholderStyle` comes last and wins over `style` while `value` is empty or missing.
  return (
    <View style={[styles.container, containerStyle]}>
      <PlatformTextInput
        allowFontScaling={false}
        testID={testIDs?.textInput}
        placeholderTextColor={placeholderTextColor}
        {...props}
        ref={field}
        value={value}
        onChangeText={change}
        style={[
          styles.field,
          props.multiline && growingInputStyle,
          { color: error ? colors.errorColor : colors.textColor },
          textAlign && { textAlign },
          style,
          !value && placeholderStyle,
        ]}
      />
      {clearVisible && value ? (
        <Touchable
          hitSlop={5}
          aria-label="清除"
          testID={testIDs?.clearIcon}
          onPress={clear}
          style={[styles.clear, clearStyle]}
          {...keepInputFocusProps}
        >
          {isValidElement(cleanIcon) ? cleanIcon : <Icon name={cleanIcon} size={14} color={colors.clearIconColor} />}
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // Browsers give inputs a default width, even if there is less space.
  container: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  field: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    padding: 0,
    fontSize: 16,
    includeFontPadding: false,
    ...nativeLookInputStyle,
  },
  clear: { padding: 10 },
});
