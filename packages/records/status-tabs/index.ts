export { StatusPicker } from './StatusPicker';
export { StatusTabs, StatusTabsPlaceholder, type StatusTabsProps } from './StatusTabs';
export { formatStatus, type Status, splitStatuses } from './status';
