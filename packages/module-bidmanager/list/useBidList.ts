import { errorBySuccess, errorUnlessGiven, useRecordList } from '@pelloq/http';
import { AppURL } from '../paths';
import { siblingFilter } from './statuses';
import type { TenderRow } from './tenderRow';

type BidFilter = {
  status: string | number;
  /** Part of a tender's number. */
  number?: string;
};

/** `ofSibling`: by the services of the sibling app. */
export function useBidList(filter: BidFilter, { ofSibling = false } = {}) {
  return useRecordList<TenderRow, BidFilter>({
    name: 'default',
    url: ofSibling ? AppURL.TENDER.SUPPLIER_TENDER_LIST : AppURL.MERRIDAN_SUPPLIER.TENDER_LIST,
    filter,
    // Colleagues and purchasers lead a tender on as well.
    onFocus: true,
    translateRespError: ofSibling ? errorUnlessGiven : errorBySuccess,
    paramOf: ({ status, number }) =>
      ofSibling
        ? { tenderStatus: siblingFilter(status) }
        : { tandrelSupplierBidStatus: status, bidBasicInfoNo: number },
  });
}
