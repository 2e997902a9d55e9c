/*
 * Loads people in pages of 10, either approvers for a role or people who can receive a copy. The
 * keyword is part of the request, so changing it starts a new search.
 */
import { type ResponseEnvelope, useQueryPaging } from '@pelloq/http';
import { useState } from 'react';
import type { AuditUser, SelectApproverScreenParams } from '../routes';

const PAGE_SIZE = 10;

type UserPage = { data?: AuditUser[]; recordsTotal?: number };

export function useApproverPager({ RoleSysNos, isCcUser, keyWords }: SelectApproverScreenParams) {
  // Starts with the caller's keyword, so the first request is already filtered by it.
  const [KeyWords, setKeyWords] = useState(keyWords);
  // The role limits only the search for approvers; for copy recipients, the field is left out of
  // the request.
  const role = isCcUser ? {} : { RoleSysNos: [RoleSysNos] };

  const pager = useQueryPaging<AuditUser, ResponseEnvelope<UserPage>>(
    {
      url: `api/userControl/${isCcUser ? 'auditCcUserQueryJson' : 'systemUserQueryJson'}`,
      method: 'POST',
      option: { data: { CommonStatus: 1, KeyWords, ...role, SortFields: 'u.UserFullName ASC' } },
    },
    {
      // The service numbers its pages from 0.
      onRequestInterceptor: (pageIndex, _, option) => ({
        data: { PageIndex: pageIndex - 1, PageSize: PAGE_SIZE, ...option.data },
      }),
      mapPagingResult: ({ data }) => ({ list: data?.data, total: data?.recordsTotal }),
    },
  );

  function search(entered: string) {
    setKeyWords(entered);
    // A new keyword reloads the list automatically, because it changes the request.
    if (entered === KeyWords) pager.refresh();
  }

  return { pager, search };
}
