import { ApprovalListSearchType, type ApprovalStatus } from '../codes';
import type { ApprovalListFilter } from './useApprovalList';

export type ApprovalSort = 'updateTime' | 'startTime';

/** What a user has chosen to see. */
export type ApprovalListQueryOption = {
  tab?: ApprovalListSearchType;
  status?: ApprovalStatus;
  nodeCode?: string;
  keyword?: string;
  sort?: ApprovalSort;
};

/** The newest first by the time of the last move; who has waited longest first by the time of the start. */
export const filterOf = (query?: ApprovalListQueryOption): ApprovalListFilter =>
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

/** Another tab keeps the keyword; status and node belong to the tab before, and only what waits can be sorted. */
export const withTab = (
  { keyword }: ApprovalListQueryOption,
  tab: ApprovalListSearchType,
): ApprovalListQueryOption => ({
  keyword,
  tab,
  sort: tab === ApprovalListSearchType.TO_BE_HAND ? 'updateTime' : undefined,
});
