export { StatusPicker } from './StatusPicker';
export { StatusTabs, type StatusTabsProps } from './StatusTabs';
export { type Status, statusText } from './status';
