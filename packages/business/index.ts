export {
  Filter,
  type FilterHeaderItem,
  type FilterItem,
  FilterMenuTitleItem,
  type FilterMenuTitleItemProps,
  FilterView,
} from '@pelloq/choosers/filter';
export { OrganizationSelect } from '@pelloq/choosers/organization-select';
export { ProjectListItem, ProjectSelectView } from '@pelloq/choosers/project-select';
export { Breadcrumbs, BreadcrumbsSelectTree, Group } from '@pelloq/choosers/select-tree';
export { FileService } from '@pelloq/fss';
export { ShadowDefault } from '@pelloq/look/shadow';
export { FocusAwareStatusBar } from '@pelloq/look/status-bar';
export { PageIndicator, PageIndicator2 } from '@pelloq/records/page-indicator';
export { compatScreenArgs, useCmdNavigation } from './command';
export { AreaSelect } from './for-hosts/area-select';
export { CarNumberKeyBoard } from './for-hosts/car-number';
export { CategorySelectTree, MaterialProductCategorySelect } from './for-hosts/category-select';
export * from './for-hosts/enums/namespaces';
export { OrgTreeSelect } from './for-hosts/org-tree-select';
export { ProjectSelect } from './for-hosts/project-select';
