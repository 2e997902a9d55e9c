import { errorBySuccess, useRecordList } from '@pelloq/http';
import { Toast } from '@pelloq/ui-kit/toast';
import { AppURL } from '../paths';
import { siblingFilter } from './statuses';
import type { TenderRow } from './tenderRow';

type BidFilter = {
  status: string | number;
  /** Part of a tender's number. */
  number?: string;
};

const FIRST_PAGE = 1;

/** `ofSibling`: by the services of the sibling app. */
export function useBidList(filter: BidFilter, { ofSibling = false } = {}) {
  return useRecordList<TenderRow, BidFilter>({
    name: 'default',
    url: ofSibling ? AppURL.TENDER.SUPPLIER_TENDER_LIST : AppURL.MERRIDAN_SUPPLIER.TENDER_LIST,
    filter,
    paramOf: ({ status, number }) =>
      ofSibling
        ? { tenderStatus: siblingFilter(status) }
        : { tandrelSupplierBidStatus: status, bidBasicInfoNo: number },
    // A refused first page counts as an empty one; of a further page the list's footer offers another try.
    translateRespError(answer) {
      const refusal = errorBySuccess(answer);
      if (!refusal || JSON.parse(answer.config.data).pageNum > FIRST_PAGE) return refusal;
      Toast.fail(refusal.message);
    },
  });
}
