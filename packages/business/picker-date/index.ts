export { dateTime2PickerDateTime, formatPickerDateTime } from './pickerDate';
