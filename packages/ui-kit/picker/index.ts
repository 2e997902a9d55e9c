// Exported for other apps, which import the safe-area functions from this package.
export * from 'react-native-safe-area-context';
export { PickerLangEn, PickerLangZh } from '../locale';
export { PickerDarkThem, PickerLightThem } from '../theme';
export { CascadePickerModal, type CascadePickerModalProps } from './CascadePickerModal';
export { DatePickerModal, type DatePickerModalProps } from './DatePickerModal';
export type { DatePickerModel, PickerDateTime } from './dateColumns';
export { PickerModal, type PickerModalProps } from './PickerModal';
export { type PickerReport, PickerView, type PickerViewProps } from './PickerView';
export type { PickerValue } from './selection';
export type { DateItem } from './useDatePickerData';
export { useDatePickerModal } from './useDatePickerModal';
