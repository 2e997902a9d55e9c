export { FileService } from '@pelloq/fss';
export { AreaSelect } from './area-select';
export { CarNumberKeyBoard } from './car-number';
export { CategorySelectTree, MaterialProductCategorySelect } from './category-select';
export { compatScreenArgs, useCmdNavigation } from './command';
export * from './enums/namespaces';
export {
  Filter,
  type FilterHeaderItem,
  type FilterItem,
  FilterMenuTitleItem,
  type FilterMenuTitleItemProps,
  FilterView,
} from './filter';
export { OrganizationSelect, OrgTreeSelect } from './organization-select';
export { PageIndicator, PageIndicator2 } from './page-indicator';
export { ProjectListItem, ProjectSelect, ProjectSelectView } from './project-select';
export { Breadcrumbs, BreadcrumbsSelectTree, Group } from './select-tree';
export { ShadowDefault } from './shadow';
export { FocusAwareStatusBar } from './status-bar';
