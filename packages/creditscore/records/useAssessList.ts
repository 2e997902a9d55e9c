import type { FilterCondition } from '../filterCondition';
import type { AssessSimpleDetail } from '../service/assessments';
import { useListFromEvaluationService } from '../service/requests';

export type AssessResultListParam = {
  /** True to list the assessments that suppliers have appealed against. Omit to list the others. */
  appealFlag?: boolean;
  appealStatus?: number;
  status?: number;
  businessType?: number;
  categoryCode?: string[];
  dimension?: string[];
  /** Earliest and latest creation date, formatted like "2027-01-31". */
  startTime?: string;
  endTime?: string;
  includeChildrenOrg: boolean;
  organizationCode?: string;
  ruleType?: number;
  supplierName?: string;
};

type AssessListOptions = Pick<AssessResultListParam, 'appealFlag'> & {
  /** Initial status filter. For assessments with an appeal, this is the status of the appeal. */
  status?: number;
};

/** Loads a paged list of the purchaser's assessments, either with or without an appeal. */
export function useAssessList({ appealFlag, status }: AssessListOptions) {
  const statusParam = (value?: number) =>
    appealFlag ? { appealStatus: value, status: undefined } : { appealStatus: undefined, status: value };

  const { pager, search } = useListFromEvaluationService<AssessSimpleDetail, AssessResultListParam>({
    url: '/assess/v1/assessResult/list',
    onFocus: true,
    filter: { appealFlag, includeChildrenOrg: true },
    getParam: filter => ({ ...statusParam(status), ...filter }),
  });

  return {
    pager,
    changeKeywords: (name: string) => search({ supplierName: name || undefined }),
    changeAssessStatuses: (value?: number) => search(statusParam(value)),
    changeParam: search,
  };
}

/** Returns the codes of the selected categories, or undefined if there are none. */
export function nodeMapToParam(nodeMap: FilterCondition['nodeMap']) {
  const codes = Object.values(nodeMap)
    .flat()
    .map(({ entity }) => entity.categoryCode);
  return codes.length > 0 ? codes : undefined;
}

/** Converts the selected filters to request parameters of the assessment list. */
export const toAssessListParam = ({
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

export const hasActiveAssessFilter = (condition: FilterCondition) =>
  Object.values(toAssessListParam(condition)).flat().some(Boolean);
