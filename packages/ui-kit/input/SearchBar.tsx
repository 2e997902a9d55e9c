/*
 * Shows a search field, or a button that looks like one if `onPressByDisableEditor` is set. The
 * field keeps its own text, but a `value` from the caller takes precedence over it. Typing, the
 * return key and the clear button report through separate callbacks, and `emptySubmitEditing`
 * makes an emptied field count as a submitted search.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from '../icon';
import { useLocaleConsumer } from '../locale';
import { Text, type TextProps } from '../text';
import { TextInput, type TextInputProps } from '../text-input';
import { useComponentColors } from '../theme';
import { Touchable } from '../touchable';

export type SearchBarProps = Omit<
  TextInputProps,
  'onSubmitEditing' | 'placeholderTextColor' | 'placeholderStyle' | 'testIDs'
> & {
  /**
   * Called when the bar is pressed, for example to open a search screen. If set, the bar is a button instead of an
   * input.
   */
  onPressByDisableEditor?: () => void;
  /**
   * Receives the text itself instead of the native event.
   */
  onSubmitEditing?: (text: string) => void;
  /** Also calls `onSubmitEditing` with an empty string as soon as the input is empty. */
  emptySubmitEditing?: boolean;
  placeholderTextColor?: string;
  backgroundColor?: string;
  /**
   * Applied after the bar's own icon props, so it can replace the name, size and color.
   */
  searchLabelIcon?: Partial<IconProps>;
  searchLabelIconColor?: string;
  textInputDisableColor?: string;
  searchBarTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * `disabledTxt` marks the label of the button form. The object is also passed to the input.
   */
  testIDs?: { disabledTxt?: string; textInput?: string; clearIcon?: string };
};

export function SearchBar({
  onPressByDisableEditor,
  onChangeText,
  onSubmitEditing,
  emptySubmitEditing = false,
  onRequestClear,
  placeholder,
  value,
  defaultValue,
  placeholderTextColor,
  backgroundColor,
  searchLabelIcon,
  searchLabelIconColor,
  textInputDisableColor,
  searchBarTextStyle,
  containerStyle,
  style,
  testIDs,
  ...props
}: SearchBarProps) {
  const texts = useLocaleConsumer('SearchBar').componentLocal;
  const colors = useComponentColors('SearchBar', {
    placeholderTextColor,
    backgroundColor,
    searchLabelIconColor,
    textInputDisableColor,
  });
  // Displayed while `value` is undefined. An empty `defaultValue` is kept, since `??` replaces
  // just null and undefined. Later changes of `defaultValue` have no effect.
  const [text, setText] = useState(defaultValue ?? texts.defaultValue);

  const hint = placeholder ?? texts.placeholder;
  const barStyle = [styles.bar, { backgroundColor: colors.backgroundColor }, containerStyle];
  const icon = (
    <View style={styles.icon}>
      <Icon name="icgeneral_search" size={12} color={colors.searchLabelIconColor} {...searchLabelIcon} />
    </View>
  );

  // Has to stay below the hooks, so that their order remains the same if the callback is added or
  // removed between renders. The button shows the hint, not the value.
  if (onPressByDisableEditor) {
    return (
      <Touchable onPress={onPressByDisableEditor} style={barStyle}>
        {icon}
        <Text
          {...(props as TextProps)}
          numberOfLines={1}
          testID={testIDs?.disabledTxt}
          style={[styles.text, { color: colors.textInputDisableColor }]}
        >
          {hint}
        </Text>
      </Touchable>
    );
  }

  // Reports the change before the empty search, so the caller already knows the new text when it
  // searches. Emptying the field by typing gives `onChangeText('')`, then `onSubmitEditing('')`.
  function change(next: string) {
    setText(next);
    onChangeText?.(next);
    if (!next && emptySubmitEditing) onSubmitEditing?.('');
  }

  // Doesn't call `onChangeText`. A caller that passes `value` has to empty it in `onRequestClear`,
  // or in `onSubmitEditing` if `emptySubmitEditing` is set.
  function clear() {
    setText('');
    if (emptySubmitEditing) onSubmitEditing?.('');
    onRequestClear?.();
  }

  // Input props placed before `{...props}` are defaults that the caller can replace, such as
  // `returnKeyType`. Those after it connect the input to the state and callbacks above and can't
  // be replaced.
  return (
    <View style={barStyle}>
      {icon}
      <TextInput
        placeholder={hint}
        placeholderTextColor={colors.placeholderTextColor}
        keyboardType="default"
        returnKeyType="search"
        autoCapitalize="none"
        testIDs={testIDs}
        {...props}
        value={value ?? text}
        containerStyle={styles.field}
        style={[styles.text, searchBarTextStyle, style]}
        onChangeText={change}
        onSubmitEditing={event => onSubmitEditing?.(event.nativeEvent.text)}
        onRequestClear={clear}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 32, borderRadius: 20 },
  icon: { paddingLeft: 10, paddingRight: 7 },
  field: { flex: 1 },
  text: { flex: 1, fontSize: 14 },
});
