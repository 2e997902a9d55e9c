import { errorUnlessGiven } from '@pelloq/http';
import { useCreditList } from '../service/requests';
import type { RuleRow } from '../service/ruleRecords';

export type RuleListQuery = {
  organizationCode?: string;
  projectCode?: string | number;
  categoryCode?: string;
  ruleType?: number;
  projectOrgCode?: string;
  /** Whether the rules are those by which suppliers apply for bonus points. */
  addScoreFlag?: boolean;
  /** Whether to wait for the first change of the others. */
  lazy?: boolean;
};

/** Rules to assess by, searched by name and dimension. The list follows the query. */
export function useRuleList({ lazy, ...query }: RuleListQuery) {
  const { pager, search } = useCreditList<RuleRow, { ruleName?: string; dimension?: string }>({
    url: '/assess/v1/assessResult/selectRule',
    lazy,
    translateRespError: errorUnlessGiven,
    paramOf: filter => ({ ...query, ...filter }),
  });
  return {
    pager,
    onChangeRuleName: (ruleName: string) => search({ ruleName }),
    onChangeDimension: (dimension?: string) => search({ dimension }),
  };
}
