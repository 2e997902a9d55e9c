export { FileService } from '@pelloq/fss';
export { compatScreenArgs, useCmdNavigation } from './command';
export {
  Filter,
  type FilterHeaderItem,
  type FilterItem,
  FilterMenuTitleItem,
  type FilterMenuTitleItemProps,
  FilterView,
} from './filter';
export { AreaSelect } from './for-hosts/area-select';
export { CarNumberKeyBoard } from './for-hosts/car-number';
export { CategorySelectTree, MaterialProductCategorySelect } from './for-hosts/category-select';
export * from './for-hosts/enums/namespaces';
export { OrgTreeSelect } from './for-hosts/org-tree-select';
export { ProjectSelect } from './for-hosts/project-select';
export { OrganizationSelect } from './organization-select';
export { PageIndicator, PageIndicator2 } from './page-indicator';
export { ProjectListItem, ProjectSelectView } from './project-select';
export { Breadcrumbs, BreadcrumbsSelectTree, Group } from './select-tree';
export { ShadowDefault } from './shadow';
export { FocusAwareStatusBar } from './status-bar';
