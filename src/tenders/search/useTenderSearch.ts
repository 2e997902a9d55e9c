/*
 * Provides the paged tender search together with its filter, limited to the user's organisation.
 */
import { getExplicitError, useRecordList } from '@pelloq/http';
import { useUserOrgCodeOrDefault } from '@pelloq/records/rights';
import { AppURL } from '../../constants';
import type { TenderRecord } from '../tender';

export type TenderFilter = { keywords?: string; areaCode?: string; categoryTypeCode?: number };

export function useTenderSearch() {
  const scope = { orgCode: useUserOrgCodeOrDefault(), isSubLevel: 1 };
  return useRecordList<TenderRecord, TenderFilter>({
    name: 'pelloqmt',
    url: AppURL.HOME.RECOMMEND_LIST,
    // Sends the keywords under two names, keywords and query. The scope is spread last, so no
    // filter field can replace it.
    getParam: filter => ({ ...filter, query: filter.keywords, ...scope }),
    body: scope,
    translateRespError: getExplicitError,
  });
}
