/*
 * Shows the two ends of a date range as buttons and lets the user change one at a time in a shared
 * date picker. The range belongs to the parent: input is what is shown, and a confirmed date goes
 * out through output as a whole new range. A range that would end before it starts is refused with
 * a toast, and the parent hears nothing.
 */
import { Colors } from '@pelloq/look';
import { readableDateString } from '@pelloq/look/date';
import { dateTime2PickerDateTime, formatPickerDateTime } from '@pelloq/look/picker-date';
import { useDatePickerModal } from '@pelloq/ui-kit/picker';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';

/** Start and end date in the format "2027-01-31". */
export type DateRange = { start?: string; end?: string };

type DateRangeInputProps = { input: DateRange; output: (range: DateRange) => void };

export function DateRangeInput({ input, output }: DateRangeInputProps) {
  const picker = useDatePickerModal();

  const pick = (end: keyof DateRange) =>
    picker.show({
      datetime: dateTime2PickerDateTime(input[end]),
      onConfirm(date) {
        // The other end is taken from the input as it was when the picker was opened.
        const range = { ...input, [end]: formatPickerDateTime(date) };
        // Comparing the strings compares the dates, because the format puts the year first and
        // pads with zeros: "2027-01-31" is greater than "2027-01-05", so that start is refused.
        // Equal dates pass, and so does a range with one end unset.
        if (range.start && range.end && range.start > range.end) Toast.warning('起始日期不合法');
        else output(range);
      },
    });

  const button = (end: keyof DateRange, label: string) => (
    <Touchable aria-label={label} hitSlop={7} onPress={() => pick(end)} style={styles.button}>
      <Text style={[styles.date, !input[end] && styles.unset]}>
        {input[end] ? readableDateString(input[end]) : '年/月/日'}
      </Text>
    </Touchable>
  );

  return (
    <View style={styles.row}>
      {button('start', '开始日期')}
      <View style={styles.dash} />
      {button('end', '结束日期')}
      {picker.renderDatePickerModal()}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 24 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 112,
    height: 30,
    borderRadius: 15,
    backgroundColor: Colors.PrimaryBgColor,
  },
  date: { fontSize: 12, color: Colors.PrimaryFontColor },
  unset: { color: Colors.PlaceholderTextColor },
  dash: { width: 8, height: 2, marginHorizontal: 4, backgroundColor: Colors.PlaceholderTextColor },
});
