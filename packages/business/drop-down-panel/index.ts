export { DropDownPanel, type DropDownPanelProps } from './DropDownPanel';
