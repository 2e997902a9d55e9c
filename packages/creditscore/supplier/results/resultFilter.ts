import type { FilterCondition } from '../../filterCondition';
import type { SupplierCategoryNode } from '../../service/masterData';

export type ResultKind = 'evaluation' | 'warning' | 'level';

/** Whether anything that was chosen narrows the list. */
export function isFiltered(kind: ResultKind, condition: FilterCondition) {
  const { selectedItem, nodeCategoryMap, selTypeAndDimension, createTimeRange } = condition;
  const { selTypeAndLevel, warningTimeRange } = condition;
  const ofKind = {
    evaluation: [selTypeAndDimension.ruleType, createTimeRange.start, createTimeRange.end],
    warning: [selTypeAndLevel.ruleType, selTypeAndLevel.level, warningTimeRange.start, warningTimeRange.end],
    level: [],
  };
  return [selectedItem, Object.keys(nodeCategoryMap).length > 0, ...ofKind[kind]].some(Boolean);
}

/** What the evaluations alone are searched by. */
export const assessParamOf = ({ selTypeAndDimension, createTimeRange }: FilterCondition) => ({
  ruleType: selTypeAndDimension.ruleType?.value,
  dimensionCodeList: selTypeAndDimension.dimension?.map(({ value }) => value),
  validStartDate: createTimeRange.start,
  validEndDate: createTimeRange.end,
});

/** What the warnings alone are searched by. */
export const warningParamOf = ({ selTypeAndLevel, warningTimeRange }: FilterCondition) => ({
  warningType: selTypeAndLevel.ruleType?.value,
  warningLevels: selTypeAndLevel.level?.map(({ value }) => value),
  warningStartTime: warningTimeRange.start,
  warningEndTime: warningTimeRange.end,
});

/** The codes to search by: a top category in place of all that lie below it. */
export function categoryCodes(chosen: FilterCondition['nodeCategoryMap'], tree: SupplierCategoryNode[]) {
  const codes = Object.entries(chosen).flatMap(([topCode, nodes]) => {
    const top = tree.find(({ code }) => code === topCode);
    return top?.children?.length === nodes.length ? [topCode] : nodes.map(({ code }) => code);
  });
  return codes.length > 0 ? codes : undefined;
}
