/**
 * String enums for component options; TypeScript rejects a plain literal such as 'date' where
 * `DatePickerType` is expected.
 */
export enum ActionSheetCancelButtonEnum {
  cancel = 'cancel',
  delete = 'delete',
}

export enum DatePickerType {
  date = 'date',
  time = 'time',
  datetime = 'datetime',
  month = 'month',
}

export enum MultipleCheckBoxEnum {
  Single = 'single',
  Multiple = 'multiple',
}

export enum ShareSheetEnum {
  default = 'default',
  multiline = 'multiline',
}
