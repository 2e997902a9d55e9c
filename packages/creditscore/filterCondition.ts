import { useState } from 'react';
import type {
  CategoryNode,
  OrganizationChoice,
  OrganizationPath,
  RuleDimension,
  SupplierCategoryNode,
} from './service/masterData';
import type { DictItem } from './service/useDictionary';

/** Dates as "yyyy-MM-dd". */
export type TimeRange = { start?: string; end?: string };

/** What a list is filtered by. Its filter screen edits a copy and hands it back. */
export type FilterCondition = {
  /** The page that the filter screen showed last. */
  tabIndex: number;
  /** The way through the organisations to the chosen one. */
  path: OrganizationPath;
  selectedItem?: OrganizationChoice;
  /** The top category that was open last. */
  headerIndex: number;
  /** The chosen categories by the code of the one above them. */
  nodeMap: Record<string, CategoryNode[]>;
  selTypeAndDimension: { ruleType?: DictItem; dimension?: RuleDimension[] };
  createTimeRange: TimeRange;
  selTypeAndLevel: { ruleType?: DictItem; level?: DictItem[] };
  nodeCategoryMap: Record<string, SupplierCategoryNode[]>;
  warningTimeRange: TimeRange;
};

export const emptyCondition: FilterCondition = {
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

export function useFilterCondition(initial: FilterCondition = emptyCondition) {
  const [condition, setCondition] = useState(initial);

  const updateCondition = (changes: Partial<FilterCondition>) => setCondition(old => ({ ...old, ...changes }));
  const setterOf =
    <Name extends keyof FilterCondition>(name: Name) =>
    (value: FilterCondition[Name]) =>
      updateCondition({ [name]: value });

  return {
    condition,
    updateCondition,
    resetCondition() {
      setCondition(emptyCondition);
      return emptyCondition;
    },
    setTabIndex: setterOf('tabIndex'),
    setPath: setterOf('path'),
    setSelectedItem: setterOf('selectedItem'),
    setHeaderIndex: setterOf('headerIndex'),
    setNodeMap: setterOf('nodeMap'),
    setNodeCategoryMap: setterOf('nodeCategoryMap'),
    setSelTypeAndDimension: setterOf('selTypeAndDimension'),
    setSelTypeAndLevel: setterOf('selTypeAndLevel'),
    setCreateTimeRange: setterOf('createTimeRange'),
    setHappenTimeRange: setterOf('warningTimeRange'),
  };
}
