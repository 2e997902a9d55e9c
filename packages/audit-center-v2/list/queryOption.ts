import { ApprovalListSearchType, type ApprovalStatus } from '../codes';
import type { ApprovalListFilter } from './useApprovalList';

export type ApprovalSort = 'updateTime' | 'startTime';

/** Tab, search text and filters that the user has selected in the approval list. */
export type ApprovalListQueryOption = {
  tab?: ApprovalListSearchType;
  status?: ApprovalStatus;
  nodeCode?: string;
  keyword?: string;
  sort?: ApprovalSort;
};

/**
 * Converts the selected options to the service's filter. Sorts by the last update, newest first, or by the start time,
 * oldest first.
 */
export const toApprovalListFilter = (query?: ApprovalListQueryOption): ApprovalListFilter =>
  query
    ? {
        searchType: query.tab,
        processStatus: query.status,
        nodeCode: query.nodeCode,
        multiKeyword: query.keyword,
        sortField: query.sort,
        sortDesc: query.sort === 'updateTime' || undefined,
      }
    : { searchType: ApprovalListSearchType.TO_BE_HAND };

/**
 * Returns the options after switching to another tab. Keeps only the keyword, because status and node depend on the
 * tab. Only pending approvals can be sorted.
 */
export const getApprovalQueryForTab = (
  { keyword }: ApprovalListQueryOption,
  tab: ApprovalListSearchType,
): ApprovalListQueryOption => ({
  keyword,
  tab,
  sort: tab === ApprovalListSearchType.TO_BE_HAND ? 'updateTime' : undefined,
});
