import { useState } from 'react';
import {
  type DatePickerModel,
  genCurrentDatetime,
  getSelectableRange,
  type PickerDateTime,
  parseDatetimeToPickerValues,
  pickerMaxDateTime,
} from './dateColumns';
import { PickerModalOverlay, type PickerModalProps } from './PickerModal';
import { PickerWindow } from './PickerWindow';
import { type DateItem, type DatePickerDataOptions, useDatePickerData } from './useDatePickerData';

export type DatePickerModalProps = Omit<
  PickerModalProps<DateItem>,
  'data' | 'cols' | 'cascade' | 'fieldNames' | 'values' | 'onChange' | 'onConfirm'
> &
  Pick<DatePickerDataOptions, 'parseMonthData'> & {
    model: DatePickerModel;
    /** Initially selected date. Defaults to now. */
    datetime?: PickerDateTime;
    /** Earliest selectable time, in milliseconds since 1970. */
    minDatetime?: number;
    /** Latest selectable time, in milliseconds since 1970. */
    maxDatetime?: number;
    /** Interval between two rows of the minute wheel, in minutes. */
    interval?: number;
    /** Called with the selected date, after `onRequestClose`. */
    onConfirm?: (datetime: PickerDateTime) => void;
  };

const lastDatetime = pickerMaxDateTime();

export function DatePickerModal({ visible, ...overlay }: DatePickerModalProps) {
  return (
    <PickerWindow title={overlay.title} visible={visible} onRequestClose={overlay.onRequestClose}>
      <DatePickerOverlay {...overlay} />
    </PickerWindow>
  );
}

function DatePickerOverlay({
  model,
  datetime,
  minDatetime = 0,
  maxDatetime = lastDatetime,
  interval = 1,
  parseMonthData,
  ...panel
}: Omit<DatePickerModalProps, 'visible'>) {
  const [now] = useState(() => genCurrentDatetime(-Infinity, Infinity));
  const [earliest, latest] = getSelectableRange(model, minDatetime, maxDatetime, interval);
  const start = genCurrentDatetime(earliest, latest, datetime ?? now);
  start.minute -= start.minute % interval;

  return (
    <DateWheels
      {...panel}
      // Resets the wheels only when the initial date changes. `maxDatetime` may change on every render, for example if
      // it is the current time, and must not reset the selection.
      key={parseDatetimeToPickerValues(model, start).join()}
      dates={{ model, start, earliest, latest, interval, parseMonthData }}
    />
  );
}

type DateWheelsProps = Omit<PickerModalProps<DateItem>, 'data' | 'onConfirm'> &
  Pick<DatePickerModalProps, 'onConfirm'> & { dates: DatePickerDataOptions };

function DateWheels({ dates, onConfirm, ...panel }: DateWheelsProps) {
  const { columns, current, startValues, choose } = useDatePickerData(dates);

  return (
    <PickerModalOverlay
      {...panel}
      data={columns}
      cols={columns.length}
      values={startValues}
      onChange={choose}
      onConfirm={() => onConfirm?.(current)}
    />
  );
}
