export { Breadcrumbs, type BreadcrumbsProps } from './Breadcrumbs';
export { Group } from './Group';
export { MultiSelectTree, type MultiSelectTreeHandle, type MultiSelectTreeProps } from './MultiSelectTree';
