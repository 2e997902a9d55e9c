export { StatusPicker } from './StatusPicker';
export { StatusTabs, type StatusTabsProps, TabsToCome } from './StatusTabs';
export { type Status, splitStatuses, statusText } from './status';
