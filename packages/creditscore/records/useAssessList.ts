import type { FilterCondition } from '../filterCondition';
import type { AssessSimpleDetail } from '../service/assessments';
import { useCreditList } from '../service/requests';

export type AssessResultListParam = {
  /** True for what suppliers have appealed against; left out for the rest. */
  appealFlag?: boolean;
  appealStatus?: number;
  status?: number;
  businessType?: number;
  categoryCode?: string[];
  dimension?: string[];
  /** When it was created, as dates such as "2027-01-31". */
  startTime?: string;
  endTime?: string;
  includeChildrenOrg: boolean;
  organizationCode?: string;
  ruleType?: number;
  supplierName?: string;
};

type AssessListOptions = Pick<AssessResultListParam, 'appealFlag'> & {
  /** The status to list until another is chosen: that of the appeals where these are listed. */
  status?: number;
};

/** The purchaser's assessments, those with or those without an appeal. */
export function useAssessList({ appealFlag, status }: AssessListOptions) {
  const statusParam = (value?: number) =>
    appealFlag ? { appealStatus: value, status: undefined } : { appealStatus: undefined, status: value };

  const { pager, search } = useCreditList<AssessSimpleDetail, AssessResultListParam>({
    url: '/assess/v1/assessResult/list',
    onFocus: true,
    filter: { appealFlag, includeChildrenOrg: true },
    paramOf: filter => ({ ...statusParam(status), ...filter }),
  });

  return {
    pager,
    changeKeywords: (name: string) => search({ supplierName: name || undefined }),
    changeAssessStatuses: (value?: number) => search(statusParam(value)),
    changeParam: search,
  };
}

/** The codes of the chosen categories; nothing when there are none. */
export function nodeMapToParam(nodeMap: FilterCondition['nodeMap']) {
  const codes = Object.values(nodeMap)
    .flat()
    .map(({ entity }) => entity.categoryCode);
  return codes.length > 0 ? codes : undefined;
}

/** What a filter screen has handed back, as the list asks for it. */
export const conditionToParam = ({
  selectedItem,
  selTypeAndDimension: { ruleType, dimension } = {},
  nodeMap = {},
  createTimeRange,
}: Partial<FilterCondition>): Partial<AssessResultListParam> => ({
  organizationCode: selectedItem?.entity.organizationCode,
  ruleType: ruleType && Number(ruleType.value),
  dimension: dimension?.map(({ value }) => value),
  categoryCode: nodeMapToParam(nodeMap),
  startTime: createTimeRange?.start,
  endTime: createTimeRange?.end,
});

export const isFiltered = (condition: FilterCondition) =>
  Object.values(conditionToParam(condition)).flat().some(Boolean);
