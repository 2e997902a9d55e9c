import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { CreditscoreIconFont } from '../look/icons';

type FilterDropFieldProps = {
  value?: string;
  onPress: () => void;
  onClear?: () => void;
  canClear?: boolean;
  palceholder?: string;
};

/** Filter field whose value is selected on another screen. */
export const FilterDropField = ({
  value,
  onPress,
  onClear,
  canClear = true,
  palceholder = '请选择',
}: FilterDropFieldProps) => (
  <View style={filterFieldStyle}>
    <Touchable role="button" onPress={onPress} style={styles.press}>
      {/* Cuts off the start of long values, because names of organisations and projects often start with the same
          words. */}
      <Text
        numberOfLines={1}
        ellipsizeMode={value ? 'head' : 'tail'}
        style={[styles.text, !value && styles.placeholder]}
      >
        {value || palceholder}
      </Text>
    </Touchable>
    {value && canClear ? (
      <Touchable aria-label={`清除${palceholder}`} hitSlop={10} onPress={onClear}>
        <CreditscoreIconFont name="creditscore-general_clear_fill" size={14} color="rgba(51, 51, 51, 0.6)" />
      </Touchable>
    ) : (
      <CreditscoreIconFont name="creditscore-arrow-down" size={12} color={Colors.PlaceholderTextColor} />
    )}
  </View>
);

const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: Colors.PrimaryBgColor,
  },
  press: { flex: 1, height: '100%', justifyContent: 'center' },
  text: { fontSize: 14, color: Colors.PrimaryFontColor },
  placeholder: { color: Colors.PlaceholderTextColor },
});

/** Exported so that text fields in the same row can look like this field. */
export const filterFieldStyle = styles.field;
