import { getErrorUnlessSuccess, getExplicitErrorIfNoData, useRecordList } from '@pelloq/http';
import { AppURL } from '../paths';
import { getTandrelTenderStatusFilter } from './statuses';
import type { TenderRow } from './tenderRow';

type BidFilter = {
  status: string | number;
  /** Part of a tender number to search for. */
  number?: string;
};

/** Loads the list of tenders. `isTandrel` selects the services of the Tandrel app. */
export function useSupplierTenderList(filter: BidFilter, { isTandrel = false } = {}) {
  return useRecordList<TenderRow, BidFilter>({
    name: 'default',
    url: isTandrel ? AppURL.TENDER.SUPPLIER_TENDER_LIST : AppURL.MERRIDAN_SUPPLIER.TENDER_LIST,
    filter,
    // Reloads on focus, because colleagues and purchasers can change a tender's status as well.
    onFocus: true,
    translateRespError: isTandrel ? getExplicitErrorIfNoData : getErrorUnlessSuccess,
    getParam: ({ status, number }) =>
      isTandrel
        ? { tenderStatus: getTandrelTenderStatusFilter(status) }
        : { tandrelSupplierBidStatus: status, bidBasicInfoNo: number },
  });
}
