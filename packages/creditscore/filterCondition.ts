import { useState } from 'react';
import type {
  CategoryNode,
  OrganizationChoice,
  OrganizationPath,
  RuleDimension,
  SupplierCategoryNode,
} from './service/masterData';
import type { DictItem } from './service/useDictionary';

/** Start and end date, formatted as "yyyy-MM-dd". */
export type TimeRange = { start?: string; end?: string };

/** Filters of a record list. The filter screen edits a copy and passes it back to the list when the user confirms. */
export type FilterCondition = {
  /** Index of the tab that was last open on the filter screen. */
  tabIndex: number;
  /** Path through the organisation tree to the selected organisation. */
  path: OrganizationPath;
  selectedItem?: OrganizationChoice;
  /** Index of the top-level category that the user last scrolled to. */
  headerIndex: number;
  /** Selected categories, grouped by the code of their parent category. */
  nodeMap: Record<string, CategoryNode[]>;
  selTypeAndDimension: { ruleType?: DictItem; dimension?: RuleDimension[] };
  createTimeRange: TimeRange;
  selTypeAndLevel: { ruleType?: DictItem; level?: DictItem[] };
  nodeCategoryMap: Record<string, SupplierCategoryNode[]>;
  warningTimeRange: TimeRange;
};

export const emptyFilterCondition: FilterCondition = {
  tabIndex: 0,
  path: [],
  selectedItem: undefined,
  headerIndex: 0,
  nodeMap: {},
  selTypeAndDimension: {},
  createTimeRange: {},
  selTypeAndLevel: {},
  nodeCategoryMap: {},
  warningTimeRange: {},
};

export function useFilterCondition(initial: FilterCondition = emptyFilterCondition) {
  const [condition, setCondition] = useState(initial);

  const updateCondition = (changes: Partial<FilterCondition>) => setCondition(old => ({ ...old, ...changes }));
  const createSetter =
    <Name extends keyof FilterCondition>(name: Name) =>
    (value: FilterCondition[Name]) =>
      updateCondition({ [name]: value });

  return {
    condition,
    updateCondition,
    resetCondition() {
      setCondition(emptyFilterCondition);
      return emptyFilterCondition;
    },
    setTabIndex: createSetter('tabIndex'),
    setPath: createSetter('path'),
    setSelectedItem: createSetter('selectedItem'),
    setHeaderIndex: createSetter('headerIndex'),
    setNodeMap: createSetter('nodeMap'),
    setNodeCategoryMap: createSetter('nodeCategoryMap'),
    setSelTypeAndDimension: createSetter('selTypeAndDimension'),
    setSelTypeAndLevel: createSetter('selTypeAndLevel'),
    setCreateTimeRange: createSetter('createTimeRange'),
    setHappenTimeRange: createSetter('warningTimeRange'),
  };
}
