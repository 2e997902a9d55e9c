import { getExplicitErrorIfNoData } from '@pelloq/http';
import { useListFromEvaluationService } from '../service/requests';
import type { RuleRow } from '../service/ruleRecords';

export type RuleListQuery = {
  organizationCode?: string;
  projectCode?: string | number;
  categoryCode?: string;
  ruleType?: number;
  projectOrgCode?: string;
  /** Whether to list the rules by which suppliers can apply for bonus points. */
  addScoreFlag?: boolean;
  /** Whether to skip the initial request and load only after another parameter has changed. */
  lazy?: boolean;
};

/**
 * Loads a paged list of the rules that match the query, with functions to filter it by name and dimension. Reloads when
 * the query changes.
 */
export function useRuleList({ lazy, ...query }: RuleListQuery) {
  const { pager, search } = useListFromEvaluationService<RuleRow, { ruleName?: string; dimension?: string }>({
    url: '/assess/v1/assessResult/selectRule',
    lazy,
    translateRespError: getExplicitErrorIfNoData,
    getParam: filter => ({ ...query, ...filter }),
  });
  return {
    pager,
    onChangeRuleName: (ruleName: string) => search({ ruleName }),
    onChangeDimension: (dimension?: string) => search({ dimension }),
  };
}
