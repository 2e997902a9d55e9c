export { StatusPicker } from './StatusPicker';
export { StatusTabs, type StatusTabsProps, TabsToCome } from './StatusTabs';
export { type Status, statusText } from './status';
