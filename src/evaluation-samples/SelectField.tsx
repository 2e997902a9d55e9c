/*
 * Draws a field that looks like a select box but holds no state: the caller passes the current
 * value and opens the options in `onPress`.
 */
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Image, StyleSheet } from 'react-native';
import { Images } from '../images';

type SelectFieldProps = {
  /**
   * Not drawn in the field. It is read out by screen readers, together with the value or the
   * prompt.
   */
  label: string;
  /**
   * An empty string means that nothing is chosen: the field then shows "请选择" in the placeholder
   * colour.
   */
  value: string;
  /** Opens the options. Without it, the value can't be changed. */
  onPress?: () => void;
};

/** Select field that shows the current value and a down arrow. */
export const SelectField = ({ label, value, onPress }: SelectFieldProps) => (
  <Touchable aria-label={`${label} ${value || '请选择'}`} onPress={onPress} style={styles.field}>
    <Text numberOfLines={1} style={[styles.value, !value && styles.hint]}>
      {value || '请选择'}
    </Text>
    <Image source={Images.ic_arrow_down} style={styles.arrow} />
  </Touchable>
);

const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: Colors.PrimaryBgColor,
  },
  value: { flex: 1, fontSize: 14, color: Colors.PrimaryFontColor },
  hint: { color: Colors.PlaceholderTextColor },
  arrow: { width: 12, height: 12 },
});
