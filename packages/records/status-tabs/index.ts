export { StatusPicker } from './StatusPicker';
export { StatusTabs, StatusTabsPlaceholder, type StatusTabsProps } from './StatusTabs';
export { formatStatus, type Status, splitStatusesByTab } from './status';
