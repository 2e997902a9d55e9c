import { errorUnlessGiven, type ResponseEnvelope, useQueryPaging } from '@pelloq/http';
import type { RuleDimension } from '../service/masterData';

export type DimensionQuery = {
  categoryCode?: string;
  projectOrgCode?: string;
  organizationCode?: string;
  ruleType?: number;
  /** Whether to wait for the first change of the others. */
  lazy?: boolean;
};

/** What rules judge, for a choice of rules. The list follows the query, and is empty when it can't be loaded. */
export function useRuleDimensions({ lazy, ...query }: DimensionQuery) {
  const { data: dimensionList } = useQueryPaging<RuleDimension, ResponseEnvelope<RuleDimension[]>>(
    { name: 'creditscore', url: '/rule/v1/dimensions', option: { params: query } },
    {
      lazy,
      onRequestInterceptor: (_page, _size, { params }) => ({ params }),
      mapPagingResult: ({ data }) => ({ list: data, isLastPage: true }),
      translateRespError: errorUnlessGiven,
    },
  );
  return { dimensionList };
}

/** Those that rules have; the others only group them. */
export const isOwnDimension = ({ pId }: RuleDimension) => pId !== '0';
