export { Collapse, type CollapseProps } from './Collapse';
export { Collapsible, type CollapsibleProps } from './Collapsible';
export type { CollapsePanelProps } from './PanelParts';
