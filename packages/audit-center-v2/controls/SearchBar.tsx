/*
 * Renders a search field with two modes, chosen by whether `onPress` is passed. Without it, the
 * user can type, and the caller receives the text and the submit event. With it, the input only
 * displays its value or placeholder, and an empty touchable over the whole bar takes the presses.
 */
import { Icon } from '@pelloq/ui-kit/icon';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors';
import { ApprovalIcon } from '../icons';

type SearchBarProps = {
  placeholder: string;
  value?: string;
  onChangeText?: (text: string) => void;
  onSubmitEditing?: () => void;
  /** Turns the field into a read-only button, such as one that opens a search screen. */
  onPress?: () => void;
  arrow?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function SearchBar({
  placeholder,
  value,
  onChangeText,
  onSubmitEditing,
  onPress,
  arrow = false,
  style,
}: SearchBarProps) {
  // With `onPress`, a tab index of -1 takes the input out of the tab order, so that keyboard focus
  // goes to the touchable instead. The touchable has to stay the last child to lie above the
  // input, and it needs the label because it has no text of its own.
  return (
    <View style={[styles.bar, style]}>
      <Icon name="icgeneral_search" size={12} color={Colors.Tip} />
      <TextInput
        clearVisible={false}
        placeholder={placeholder}
        placeholderTextColor={Colors.Tip}
        returnKeyType="search"
        autoCapitalize="none"
        editable={!onPress}
        tabIndex={onPress ? -1 : undefined}
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmitEditing}
        containerStyle={styles.field}
        style={styles.text}
      />
      {arrow && <ApprovalIcon name="approval-arrow-right" size={14} color={Colors.Tip} />}
      {onPress && <Touchable aria-label={placeholder} onPress={onPress} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Colors.Border,
    borderRadius: 4,
    backgroundColor: Colors.White,
  },
  field: { flex: 1 },
  text: { fontSize: 14, color: Colors.Text },
});
