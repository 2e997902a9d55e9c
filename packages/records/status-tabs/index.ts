export { StatusPicker } from './StatusPicker';
export { StatusTabs, StatusTabsPlaceholder, type StatusTabsProps } from './StatusTabs';
export { formatStatusWithCount, type Status, splitTabAndOtherStatuses } from './status';
