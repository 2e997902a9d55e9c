import { useQueryState, useStable } from '@pelloq/hooks';
import { dataUnless, errorByRefusal, type PageData } from '@pelloq/http';
import { useEffect } from 'react';
import { AppURL } from '../paths';
import { useHttpClientWrap, useQueryPagingWrap } from '../requests';
import { type ApprovalOrganization, buildChain } from './organizations';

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
  const { state, run } = useQueryState<ApprovalOrganization[]>(Boolean(startCode));

  const refetch = useStable(async () => {
    const load = async () => {
      const orgCodeList = [startCode];
      const [found, upward] = await Promise.all([
        search({ data: { pageNum: 1, pageSize: 1, param: { orgCodeList } } }),
        requestUpward({ data: { orgCodeList } }),
      ]);
      const start = dataUnless(errorByRefusal, found)?.records?.[0];
      const chain = dataUnless(errorByRefusal, upward) ?? [];
      return start ? buildChain(chain, start) : chain;
    };
    await run(load).catch(() => undefined);
  });

  useEffect(() => {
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
export const useOrganizationsBelow = (parentOrgCode: string, startCode?: string) =>
  useQueryPagingWrap<ApprovalOrganization, PageData<ApprovalOrganization>>(
    { url: AppURL.ACCOUNT.ORGANIZATIONS, option: { data: { param: { orgCodeList: [startCode], parentOrgCode } } } },
    {
      pageSize: PAGE_SIZE,
      translateRespError: errorByRefusal,
      onRequestInterceptor: (pageNum, pageSize, option) => ({ data: { ...option.data, pageNum, pageSize } }),
      mapPagingResult({ data }) {
        const list = data?.records;
        return { list, isLastPage: !(list && list.length >= PAGE_SIZE) };
      },
    },
  );
