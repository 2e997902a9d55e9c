/*
 * Draws one filter option as a pill, filled with the application's primary colour while it is
 * selected; the parent holds the selection and must change it on a press.
 */
import { useApplicationContext } from '@pelloq/application';
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type FilterOptionButtonProps = {
  title: string;
  selected: boolean;
  onPress: () => void;
  /**
   * Applied last, so it can override the pill's size and margin, and even the colour that shows
   * the selection.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

export function FilterOptionButton({ title, selected, onPress, containerStyle }: FilterOptionButtonProps) {
  const { primaryColor } = useApplicationContext();
  return (
    <Touchable
      role="option"
      aria-selected={selected}
      hitSlop={5}
      onPress={onPress}
      style={[styles.pill, selected && { backgroundColor: primaryColor }, containerStyle]}
    >
      <Text numberOfLines={1} style={[styles.title, selected && styles.selected]}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * Short titles share a width of at least 80; a long one widens the pill up to its container and is
 * then cut to one line.
 */
const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 80,
    maxWidth: '100%',
    height: 30,
    margin: 5,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: Colors.PrimaryBgColor,
  },
  title: { fontSize: 12, color: Colors.PrimaryFontColor },
  selected: { fontWeight: 'bold', color: Colors.White },
});
