/*
 * Keeps the search text in local state and reports it through `onSearch` only on submitting or
 * clearing, not on each keystroke. The parent can still replace the text by changing
 * `defaultValue`. Focus decides whether a cancel button or a narrow gap follows the field.
 */
import { Colors } from '@pelloq/look';
import { TandrelIcon } from '@pelloq/look/icons';
import { SearchBar } from '@pelloq/ui-kit/input';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, LayoutAnimation, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type BackSearchBarProps = {
  placeholder?: string;
  /** Initial text. When it changes to another non-empty text, that text replaces the field's content. */
  defaultValue?: string;
  /** Called with the text when the user submits it, and with an empty string when the field is cleared. */
  onSearch: (text: string) => void;
  onInputFocus?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Header of a search screen, with a back button and a search field. */
export function BackSearchBar({ placeholder, defaultValue = '', onSearch, onInputFocus, style }: BackSearchBarProps) {
  // Pressing the back button does nothing if there is no screen to go back to.
  const navigation = useNavigation();
  // Added to the bar's own padding of 8, so a top inset of 47 gives 55.
  const { top } = useSafeAreaInsets();
  const [text, setText] = useState(defaultValue);
  // The default that was last seen, kept to detect a change while rendering.
  const [lastDefaultValue, setLastDefaultValue] = useState(defaultValue);
  const [focused, setFocused] = useState(false);
  // State is set during rendering, so React renders again before showing the old text. Recording
  // the new default makes the condition false the next time, which prevents an endless loop.
  if (lastDefaultValue !== defaultValue) {
    setLastDefaultValue(defaultValue);
    // An empty default keeps what the user typed but is still recorded above. Going from "a" to ""
    // and back to "a" therefore sets the text to "a" again.
    if (defaultValue) setText(defaultValue);
  }

  function changeFocus(isFocused: boolean) {
    // Has to precede the state update, because it animates the next layout change, here the swap
    // of gap and cancel button.
    LayoutAnimation.configureNext(LayoutAnimation.create(300, 'easeInEaseOut', 'opacity'));
    setFocused(isFocused);
  }

  return (
    <View style={[styles.bar, { paddingTop: top + 8 }, style]}>
      <Touchable
        aria-label="返回"
        hitSlop={12}
        onPress={() => navigation.canGoBack() && navigation.goBack()}
        style={styles.back}
      >
        <TandrelIcon name="icon-arrow_right_medium" size={20} color={Colors.PrimaryFontColor} />
      </Touchable>
      <View style={styles.field}>
        <SearchBar
          placeholder={placeholder}
          value={text}
          onChangeText={setText}
          onSubmitEditing={onSearch}
          onRequestClear={() => {
            setText('');
            // Clearing doesn't submit the field, so the empty search is reported explicitly.
            onSearch('');
          }}
          onFocus={() => {
            changeFocus(true);
            onInputFocus?.();
          }}
          onBlur={() => changeFocus(false)}
        />
      </View>
      {focused ? (
        <Touchable hitSlop={{ top: 14, bottom: 14 }} onPress={Keyboard.dismiss} style={styles.cancel}>
          <Text style={styles.cancelText}>取消</Text>
        </Touchable>
      ) : (
        <View style={styles.gap} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingBottom: 8, backgroundColor: Colors.White },
  back: { paddingHorizontal: 10, marginLeft: 2, transform: [{ rotate: '180deg' }] },
  field: { flex: 1 },
  cancel: { paddingHorizontal: 12 },
  cancelText: { fontSize: 14, color: Colors.PlaceholderTextColor },
  gap: { width: 14 },
});
