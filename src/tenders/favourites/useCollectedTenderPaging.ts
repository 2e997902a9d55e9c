import { getFailureOrNoDataError, useRecordList } from '@pelloq/http';
import { useUserOrgCodeOrDefault } from '@pelloq/records/rights';
import { AppURL } from '../../constants';
import type { TenderRecord, TenderSource } from '../tender';

export type CollectedTender = Omit<TenderRecord, 'source'> & {
  /** Code that identifies the favourite in a request to delete it. The card also shows it as the tender's number. */
  code: string;
  dataSourceType: TenderSource;
  status?: number;
};

export function useCollectedTenderPaging() {
  const orgCode = useUserOrgCodeOrDefault();
  return useRecordList<CollectedTender>({
    name: 'pelloqmt',
    url: AppURL.PUBLIC_TENDER.searchCollectTender,
    getParam: () => ({ orgCode }),
    translateRespError: getFailureOrNoDataError,
  }).pager;
}
