import { useTenderOrgCode } from '@pelloq/business/menus';
import { errorBySuccess, recordPages, useQueryPaging } from '@pelloq/http';
import { useState } from 'react';
import { AppURL } from '../../constants';
import type { TenderRecord } from '../tender';

export type TenderSearchParams = { keywords?: string; areaCode?: string; categoryTypeCode?: number };

export function useTenderSearch() {
  const [requestParams, setRequestParams] = useState<TenderSearchParams>({});
  const scope = { orgCode: useTenderOrgCode(), isSubLevel: 1 };
  const param = { ...requestParams, query: requestParams.keywords, ...scope };
  const pager = useQueryPaging<TenderRecord>(
    { name: 'pelloqmt', url: AppURL.HOME.RECOMMEND_LIST, method: 'POST', option: { data: { param, ...scope } } },
    { ...recordPages<TenderRecord>(), translateRespError: errorBySuccess },
  );

  function search(changes: TenderSearchParams) {
    const names = Object.keys(changes) as (keyof TenderSearchParams)[];
    setRequestParams({ ...requestParams, ...changes });
    // The list follows another query by itself.
    if (names.every(name => changes[name] === requestParams[name])) pager.refresh();
  }

  return { pager, requestParams, search };
}
