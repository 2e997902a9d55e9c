import { toError } from '@pelloq/hooks';
import { writing } from '@pelloq/records/write';
import { useState } from 'react';
import type { ApprovalListSearchType, ApprovalStatus } from '../codes';
import { AppURL } from '../paths';
import type { ApprovalCard } from '../record/ApprovalRecordItem';
import { useHttpClientWrap, useQueryPagingWrap } from '../requests';

export type ApprovalListItem = ApprovalCard & {
  instanceId: string;
  source?: number;
  /** Whether an instance of the older system can be shown as one of this. */
  isCompatibleNode?: boolean;
  /** The older system's own page of an instance. */
  businessMobilePageLink?: string;
};

/** What the service filters by. */
export type ApprovalListFilter = {
  searchType?: ApprovalListSearchType;
  processStatus?: ApprovalStatus;
  nodeCode?: string;
  multiKeyword?: string;
  sortField?: string;
  sortDesc?: boolean;
};

/** Instances by page; there are none until the first `changeOption`. `onLoaded` is told how many there are in all. */
export function useApprovalList({ onLoaded }: { onLoaded?: (total: number) => void } = {}) {
  const [option, changeOption] = useState<ApprovalListFilter>();
  const tagRead = useHttpClientWrap<boolean>(writing({ url: AppURL.INSTANCE.READ_TAG }));
  const pager = useQueryPagingWrap<ApprovalListItem>(
    { url: AppURL.INSTANCE.PAGE, option: { data: option } },
    { lazy: true, onFocus: true, onSuccess: (_, { total }) => onLoaded?.(total ?? 0) },
  );

  return {
    ...pager,
    changeOption,
    /** Never fails: the outcome tells. */
    requestReadTag: (processInstanceId: string) =>
      tagRead({ data: { processInstanceId } }).then(({ data: body }) => body?.success ?? false, toError),
  };
}
