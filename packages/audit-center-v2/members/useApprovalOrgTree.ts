/*
 * Loads organizations for the member search in two ways: the chain from the top down to the start
 * organization, and the children of any one organization. The chain is loaded as a whole when the
 * start code is set or changes, and again through `refetch`. Children come in pages, with a
 * request that carries both the start code and the parent's code.
 */
import { useRequestState, useStableCallback } from '@pelloq/hooks';
import { getCheckedData, getExplicitError, type PageData } from '@pelloq/http';
import { useEffect } from 'react';
import { AppURL } from '../paths';
import { useHttpClientWrap, useQueryPagingWrap } from '../requests';
import { type ApprovalOrganization, buildOrganizationPath } from './organizations';

/** Loads the organization where a search starts (`startCode`) and all organizations above it. */
export function useApprovalOrgTree(startCode?: string) {
  const search = useHttpClientWrap<PageData<ApprovalOrganization>>({
    url: AppURL.ACCOUNT.ORGANIZATIONS,
    method: 'POST',
  });
  const requestUpward = useHttpClientWrap<ApprovalOrganization[]>({
    url: AppURL.ACCOUNT.ORGANIZATIONS_UPWARD,
    method: 'POST',
  });
  const { state, run } = useRequestState<ApprovalOrganization[]>(Boolean(startCode));

  const refetch = useStableCallback(async () => {
    const load = async () => {
      const orgCodeList = [startCode];
      // The requests don't depend on each other, so they run in parallel. If either rejects, the
      // whole load fails and no partial chain is built.
      const [found, upward] = await Promise.all([
        search({ data: { pageNum: 1, pageSize: 1, param: { orgCodeList } } }),
        requestUpward({ data: { orgCodeList } }),
      ]);
      const start = getCheckedData(getExplicitError, found)?.records?.[0];
      const chain = getCheckedData(getExplicitError, upward) ?? [];
      // If the start organization isn't found, the upward chain is returned without correcting
      // `hasChildren`.
      return start ? buildOrganizationPath(chain, start) : chain;
    };
    // The rejection is dropped here so that callers can ignore the promise; they read failures
    // from `error`.
    await run(load).catch(() => undefined);
  });

  useEffect(() => {
    // `refetch` keeps its identity between renders, so the effect runs again only for another
    // code.
    if (startCode) refetch();
  }, [startCode, refetch]);

  const chain = state.data ?? [];
  return {
    loading: state.loading,
    error: state.error,
    chain,
    refetch,
    getOrgByCode: (code?: string) => chain.find(organization => organization.code === code),
  };
}

const PAGE_SIZE = 50;

/** Loads the direct children of an organization page by page. */
export const useChildOrganizations = (parentOrgCode: string, startCode?: string) =>
  useQueryPagingWrap<ApprovalOrganization, PageData<ApprovalOrganization>>(
    { url: AppURL.ACCOUNT.ORGANIZATIONS, option: { data: { param: { orgCodeList: [startCode], parentOrgCode } } } },
    {
      pageSize: PAGE_SIZE,
      translateRespError: getExplicitError,
      onRequestInterceptor: (pageNum, pageSize, option) => ({ data: { ...option.data, pageNum, pageSize } }),
      mapPagingResult({ data }) {
        const list = data?.records;
        // A full page means there may be more: 50 records lead to another request, while 49, or a
        // missing list, end the paging.
        return { list, isLastPage: !(list && list.length >= PAGE_SIZE) };
      },
    },
  );
