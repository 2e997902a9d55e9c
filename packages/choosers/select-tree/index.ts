export { Group } from '@pelloq/ui-kit/multi-select-tree';
export { Breadcrumbs, type BreadcrumbsProps } from './Breadcrumbs';
export {
  BreadcrumbsSelectTree,
  type BreadcrumbsSelectTreeProps,
  type SelectTreeHandle,
  type TreeSelectorProps,
} from './BreadcrumbsSelectTree';
export { ExpandIcon } from './ExpandIcon';
export { SelectTreeItem, type SelectTreeItemProps } from './SelectTreeItem';
export type { Choice } from './selection';
export * from './trees';
