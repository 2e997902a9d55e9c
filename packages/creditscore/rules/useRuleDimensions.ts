import { getExplicitErrorIfNoData, type ResponseEnvelope, useQueryPaging } from '@pelloq/http';
import type { RuleDimension } from '../service/masterData';

export type RuleDimensionQuery = {
  categoryCode?: string;
  projectOrgCode?: string;
  organizationCode?: string;
  ruleType?: number;
  /** Whether to skip the initial request and load only after another parameter has changed. */
  lazy?: boolean;
};

/**
 * Loads the evaluation dimensions of the rules that match the query. Reloads when the query changes. The list is empty
 * if the request fails.
 */
export function useRuleDimensions({ lazy, ...query }: RuleDimensionQuery) {
  const { data: dimensionList } = useQueryPaging<RuleDimension, ResponseEnvelope<RuleDimension[]>>(
    { name: 'creditscore', url: '/rule/v1/dimensions', option: { params: query } },
    {
      lazy,
      onRequestInterceptor: (_page, _size, { params }) => ({ params }),
      mapPagingResult: ({ data }) => ({ list: data, isLastPage: true }),
      translateRespError: getExplicitErrorIfNoData,
    },
  );
  return { dimensionList };
}

/** Whether rules can have this dimension. Top-level dimensions only group others. */
export const isSelectableDimension = ({ pId }: RuleDimension) => pId !== '0';
