/*
 * Shows the basic fields of the sample form, of which only the date can be changed. The date is
 * kept as text: it is converted for the picker when that opens and formatted back on confirmation.
 * The picker's modal is rendered along with the rows, since `show` needs it in the tree.
 */
import { dateTime2PickerDateTime, formatPickerDateTime } from '@pelloq/look/picker-date';
import { useDatePickerModal } from '@pelloq/ui-kit/picker';
import { useState } from 'react';
import { FormRow, FormTitle } from './FormRow';
import { SelectField } from './SelectField';

/** Fields with a fixed sample value, which can't be changed yet. */
const fixedRows = [
  ['评价规则类型', '加分规则'],
  ['所属项目', '武汉光谷科创中心一期总承包项目'],
  ['所属品类', '商品混凝土'],
];

export function AddScoreBasics() {
  const [date, setDate] = useState('');
  const picker = useDatePickerModal();
  const pick = () =>
    picker.show({
      datetime: dateTime2PickerDateTime(date),
      // The date is set nowhere else, so closing the picker without confirming keeps the old one.
      onConfirm: chosen => setDate(formatPickerDateTime(chosen)),
    });

  return (
    <>
      <FormTitle text="加分基本信息" />
      <FormRow title="注册日期" required value={<SelectField label="注册日期" value={date} onPress={pick} />} />
      {fixedRows.map(([title, value]) => (
        <FormRow key={title} title={title} required value={<SelectField label={title} value={value} />} />
      ))}
      {picker.renderDatePickerModal()}
    </>
  );
}
