import { toError } from '@pelloq/hooks';
import { toWriteRequest } from '@pelloq/records/write';
import { useState } from 'react';
import type { ApprovalListSearchType, ApprovalStatus } from '../codes';
import { AppURL } from '../paths';
import type { ApprovalCard } from '../record/ApprovalRecordItem';
import { useHttpClientWrap, useQueryPagingWrap } from '../requests';

export type ApprovalListItem = ApprovalCard & {
  instanceId: string;
  source?: number;
  /** Whether an approval from the older system can be displayed on the new detail screen. */
  isCompatibleNode?: boolean;
  /** URL of the approval's web page in the older system. */
  businessMobilePageLink?: string;
};

/** Filter in the format of the approval service. */
export type ApprovalListFilter = {
  searchType?: ApprovalListSearchType;
  processStatus?: ApprovalStatus;
  nodeCode?: string;
  multiKeyword?: string;
  sortField?: string;
  sortDesc?: boolean;
};

/**
 * Loads approvals page by page, starting when `changeOption` is called with a filter. `onLoaded` is called with the
 * total number of approvals.
 */
export function useApprovalList({ onLoaded }: { onLoaded?: (total: number) => void } = {}) {
  const [option, changeOption] = useState<ApprovalListFilter>();
  const tagRead = useHttpClientWrap<boolean>(toWriteRequest({ url: AppURL.INSTANCE.READ_TAG }));
  const pager = useQueryPagingWrap<ApprovalListItem>(
    { url: AppURL.INSTANCE.PAGE, option: { data: option } },
    { lazy: true, onFocus: true, onSuccess: (_, { total }) => onLoaded?.(total ?? 0) },
  );

  return {
    ...pager,
    changeOption,
    /**
     * Marks an approval as read. Resolves to whether this succeeded. Also resolves, to the error, if the request fails.
     */
    requestReadTag: (processInstanceId: string) =>
      tagRead({ data: { processInstanceId } }).then(({ data: body }) => body?.success ?? false, toError),
  };
}
