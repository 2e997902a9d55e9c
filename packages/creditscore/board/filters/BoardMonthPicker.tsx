/*
 * Shows the chosen year or month on a button and opens a month picker to change it. `month` is
 * undefined for a whole year outside this component, but the picker works with `WHOLE_YEAR`
 * instead, so the value is translated on the way in and back again on confirming.
 */
import { useDatePickerModal } from '@pelloq/ui-kit/picker';
import type { BoardDate } from '../boardRecords';
import { BoardFilterButton } from './BoardFilterButton';

type BoardMonthPickerProps = { date: BoardDate; onChangeDate: (date: BoardDate) => void };

/** Value of the option "whole year" in the month picker. */
const WHOLE_YEAR = -1;
const firstMonth = new Date(2021, 0, 1).getTime();

export function BoardMonthPicker({ date: { year, month }, onChangeDate }: BoardMonthPickerProps) {
  const picker = useDatePickerModal();

  const open = () =>
    picker.show({
      model: 'month',
      datetime: { year, month: month ?? WHOLE_YEAR, day: 0, hour: 0, minute: 0 },
      minDatetime: firstMonth,
      maxDatetime: Date.now(),
      // The value is a string here, while `onConfirm` compares `picked.month` with the number.
      parseMonthData: months => [{ label: '全部', value: String(WHOLE_YEAR) }, ...months],
      onConfirm: picked =>
        onChangeDate({ year: picked.year, month: picked.month === WHOLE_YEAR ? undefined : picked.month }),
    });

  return (
    <>
      <BoardFilterButton text={month ? `${year}年${month}月` : `${year}年`} onPress={open} />
      {picker.renderDatePickerModal()}
    </>
  );
}
