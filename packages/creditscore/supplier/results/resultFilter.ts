import type { FilterCondition } from '../../filterCondition';
import type { SupplierCategoryNode } from '../../service/masterData';

export type SupplierResultKind = 'evaluation' | 'warning' | 'level';

export function hasActiveResultFilter(kind: SupplierResultKind, condition: FilterCondition) {
  const { selectedItem, nodeCategoryMap, selTypeAndDimension, createTimeRange } = condition;
  const { selTypeAndLevel, warningTimeRange } = condition;
  const kindFilters = {
    evaluation: [selTypeAndDimension.ruleType, createTimeRange.start, createTimeRange.end],
    warning: [selTypeAndLevel.ruleType, selTypeAndLevel.level, warningTimeRange.start, warningTimeRange.end],
    level: [],
  };
  return [selectedItem, Object.keys(nodeCategoryMap).length > 0, ...kindFilters[kind]].some(Boolean);
}

/** Converts the filters that only the list of evaluations has to request parameters. */
export const getAssessmentQuery = ({ selTypeAndDimension, createTimeRange }: FilterCondition) => ({
  ruleType: selTypeAndDimension.ruleType?.value,
  dimensionCodeList: selTypeAndDimension.dimension?.map(({ value }) => value),
  validStartDate: createTimeRange.start,
  validEndDate: createTimeRange.end,
});

/** Converts the filters that only the list of warnings has to request parameters. */
export const getWarningQuery = ({ selTypeAndLevel, warningTimeRange }: FilterCondition) => ({
  warningType: selTypeAndLevel.ruleType?.value,
  warningLevels: selTypeAndLevel.level?.map(({ value }) => value),
  warningStartTime: warningTimeRange.start,
  warningEndTime: warningTimeRange.end,
});

/**
 * Returns the codes of the selected categories for a request. If all children of a top-level category are selected,
 * returns only the code of the top-level category for them.
 */
export function getCategoryFilterCodes(chosen: FilterCondition['nodeCategoryMap'], tree: SupplierCategoryNode[]) {
  const codes = Object.entries(chosen).flatMap(([topCode, nodes]) => {
    const top = tree.find(({ code }) => code === topCode);
    return top?.children?.length === nodes.length ? [topCode] : nodes.map(({ code }) => code);
  });
  return codes.length > 0 ? codes : undefined;
}
