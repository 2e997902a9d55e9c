/*
 * Renders the form elements for a single date and for a date range. Both use one hook that
 * supplies the picker modal, a function to open it and the settings with defaults filled in. A
 * stored value is formatted for display with those settings, and a picked date is converted with
 * the same ones before it is stored in the element.
 */
import { useDatePickerModal } from '@pelloq/ui-kit/picker';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import { storeElementValue, toDisplayText } from '../element';
import { type FormElementProps, FormItem } from '../form/FormItem';
import { DateValueItem } from './DateValueItem';
import { type DateSettings, enableSelect2MinMax, formatStoredDate, pattern2model, toStoredDate } from './dates';

type DatePickerProps = FormElementProps & DateSettings & { value?: unknown; placeholder?: unknown };

export function DatePicker(props: DatePickerProps) {
  const { value, placeholder, status = 'normal', ...item } = props;
  const { picker, openPicker, settings } = useElementDatePicker(props);

  return (
    <FormItem {...item} status={status}>
      <View style={item.labelPos === 'row' && styles.atEnd}>
        <DateValueItem
          status={status}
          value={formatStoredDate(value, settings)}
          placeholder={toDisplayText(placeholder) || '请选择日期'}
          onPress={() => openPicker(date => storeElementValue(props, date))}
        />
      </View>
      {picker}
    </FormItem>
  );
}

type DateRangePickerProps = FormElementProps & DateSettings & { value?: unknown; placeholder?: unknown };

/**
 * Stores the range as a pair. Both ends share one modal, and the callback given to `openPicker`
 * decides which end is replaced while the other is kept.
 */
export function DateRangePicker(props: DateRangePickerProps) {
  const { value, placeholder, status, ...item } = props;
  const { picker, openPicker, settings } = useElementDatePicker(props);
  // A value that isn't an array leaves both ends undefined. Picking the end first therefore stores
  // [undefined, date].
  const [start, end]: unknown[] = Array.isArray(value) ? value : [];
  const [startHint, endHint]: unknown[] = Array.isArray(placeholder) ? placeholder : [];

  return (
    <FormItem {...item} status={status} isWide>
      <View style={[styles.range, item.labelPos === 'row' && styles.atEnd]}>
        <DateValueItem
          status={status}
          value={formatStoredDate(start, settings)}
          style={styles.half}
          placeholder={toDisplayText(startHint) || '开始日期'}
          onPress={() => openPicker(date => storeElementValue(props, [date, end]))}
        />
        <Text style={styles.divider}>{item.labelPos === 'column' ? '—' : '|'}</Text>
        <DateValueItem
          status={status}
          value={formatStoredDate(end, settings)}
          style={styles.half}
          placeholder={toDisplayText(endHint) || '结束日期'}
          onPress={() => openPicker(date => storeElementValue(props, [start, date]))}
        />
      </View>
      {picker}
    </FormItem>
  );
}

/** Date picker for date elements. `onSelect` receives the date in the element's storage format. */
function useElementDatePicker({ dateFormat = 'YYYY-MM-DD', returnType = 'string', enableSelect }: DateSettings) {
  const modal = useDatePickerModal();
  // Display and storage must use the same defaults. If only one side fell back to 'string', a
  // stored date would be read in the wrong format.
  const settings = { dateFormat, returnType };

  function openPicker(onSelect: (date: string | number) => void) {
    // Worked out on each opening, so the limits follow the current time even if the element was
    // rendered long before.
    const { min, max } = enableSelect2MinMax(enableSelect);
    modal.show({
      model: pattern2model(dateFormat),
      minDatetime: min,
      maxDatetime: max,
      // The picker's result is converted here, so callers only see the stored form. For 1 May 2024
      // with the default settings that is '2024-5-1', and with another `returnType` it is a
      // timestamp in milliseconds.
      onConfirm: chosen => onSelect(toStoredDate(chosen, settings)),
    });
  }
  return { settings, openPicker, picker: modal.renderDatePickerModal() };
}

const styles = StyleSheet.create({
  atEnd: { alignSelf: 'flex-end', justifyContent: 'flex-end' },
  range: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // Lets the dates shrink. On narrow phones, the time then wraps to a line below the date.
  half: { flexShrink: 1, minWidth: 0, gap: 4, paddingHorizontal: 6 },
  divider: { color: Palette.Text.Subordinate },
});
