/*
 * Combines a search field with a button and keeps the typed text as a draft, which the caller
 * receives only on submit.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { TOUCH_SLOP } from '../keys';
import { SearchBar } from './SearchBar';

type SearchRowProps = {
  placeholder: string;
  /** Called with the submitted text, and with an empty string as soon as the field is cleared. */
  onSearch: (text: string) => void;
};

export function SearchRow({ placeholder, onSearch }: SearchRowProps) {
  const [text, setText] = useState('');

  // Shared by the keyboard's search key and the button. The text is passed on as typed, without
  // trimming, even if it is empty.
  function search() {
    Keyboard.dismiss();
    onSearch(text);
  }

  return (
    <View style={styles.row}>
      <SearchBar
        placeholder={placeholder}
        value={text}
        onChangeText={next => {
          setText(next);
          // Typing "ab" and deleting it letter by letter calls `onSearch` once, with an empty
          // string. The step from "ab" to "a" isn't reported.
          if (!next) onSearch('');
        }}
        onSubmitEditing={search}
        style={styles.field}
      />
      <Touchable hitSlop={TOUCH_SLOP} onPress={search}>
        <Text style={styles.button}>搜索</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Colors.White,
  },
  field: { flex: 1 },
  button: { fontSize: 14, color: Colors.PrimaryColor },
});
