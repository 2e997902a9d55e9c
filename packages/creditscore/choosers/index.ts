export { OrgTreeView } from './OrgTreeView';
export { SearchChooser } from './SearchChooser';
export { SupplierNameRow } from './SupplierNameRow';
export { useContractSearch, useProjectSearch, useSupplierSearch } from './searches';
export { useCategoryTree, useSupplierCategoryTree } from './useCategoryTree';
export { useOrgTree } from './useOrgTree';
