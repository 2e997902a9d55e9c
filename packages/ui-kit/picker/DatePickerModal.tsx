import { useState } from 'react';
import {
  type DatePickerModel,
  genCurrentDatetime,
  type PickerDateTime,
  parseDatetimeToPickerValues,
  pickerMaxDateTime,
  rangeOf,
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
    /** The date to start from; now when absent. */
    datetime?: PickerDateTime;
    /** The range, in milliseconds since 1970. */
    minDatetime?: number;
    maxDatetime?: number;
    /** Minutes between two entries of the minute wheel. */
    interval?: number;
    /** Called after `onRequestClose`. */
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
  const [earliest, latest] = rangeOf(model, minDatetime, maxDatetime, interval);
  const start = genCurrentDatetime(earliest, latest, datetime ?? now);
  start.minute -= start.minute % interval;

  return (
    <DateWheels
      {...panel}
      // A range that ends now moves on with every drawing; only another start may undo what was chosen.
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
