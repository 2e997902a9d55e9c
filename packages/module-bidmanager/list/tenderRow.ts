import { signsOf } from '@pelloq/look/text';
import { ProcurementData } from '../codes';
import type { Moment } from '../records';
import type { BidDetailScreenParams, TenderItem } from '../routes';

/** A tender in a list. This app's services and those of the sibling app fill different fields. */
export type TenderRow = {
  oldSysNo?: string | number;
  tenderEndDate?: Moment;
  signUpEndDate?: Moment;
  publishTime?: Moment;
  tenderName?: string;
  title?: string;
  purchaserUserName?: string;
  tenderCompanyName?: string;
  orgName?: string;
  tenderStatusName?: string;

  bidBasicInfoNo?: string;
  sourceType?: ProcurementData;
  tandrelSupplierBidStatus?: string;
  systemCategory?: string;
  basicInfoAreaList?: { areaName?: string }[] | null;

  bizTenderCode?: string;
  dataSourceType?: string | number;
  categoryTypeName?: string;
  areaList?: { name: string }[] | null;
};

export function deadlineOf({ tenderEndDate, signUpEndDate }: Pick<TenderRow, 'tenderEndDate' | 'signUpEndDate'>) {
  if (tenderEndDate) return { label: '投标截止', time: tenderEndDate };
  return signUpEndDate ? { label: '报名截止', time: signUpEndDate } : undefined;
}

/** Tenders of the older bidding site have no page in the app. */
export const opensOnPhone = ({ sourceType }: TenderRow) => sourceType !== ProcurementData.ZHAOCAI;

const itemOf = ({ bidBasicInfoNo = '', oldSysNo, sourceType }: TenderRow): TenderItem => ({
  bizTenderCode: bidBasicInfoNo,
  dataSource: sourceType ?? '',
  tenderId: bidBasicInfoNo,
  oldSysNo,
  bidBasicInfoNo,
});

const siblingItemOf = ({ bizTenderCode = '', oldSysNo = '', dataSourceType = '' }: TenderRow): TenderItem => ({
  bizTenderCode,
  dataSource: dataSourceType,
  tenderId: oldSysNo,
  oldSysNo,
});

/** The detail steps through the whole list, beginning at one of its rows. */
export function detailParamsOf(rows: TenderRow[], index: number, isSibling: boolean): BidDetailScreenParams {
  const { oldSysNo, bidBasicInfoNo, tenderStatusName } = rows[index];
  return {
    items: rows.map(isSibling ? siblingItemOf : itemOf),
    index,
    canCollect: false,
    tenderStatusName,
    tenderDetail: isSibling ? {} : { oldSysNo, bidBasicInfoNo },
  };
}

const LONGEST_NAME = 5;
const LONGEST_TEXT = 7;

/** As many areas as fit beside a card's other tags, with their number. */
export function areaText(areas: TenderRow['areaList']) {
  if (!areas?.length) return '';
  const names: string[] = [];
  let length = 0;
  for (const { name } of areas) {
    const signs = signsOf(name);
    // Of a long one its beginning and its end stay.
    if (signs.length > LONGEST_NAME) signs.splice(2, signs.length - 4, '.', '.', '.');
    length += signs.length;
    if (length > LONGEST_TEXT) {
      names.push('...');
      break;
    }
    names.push(signs.join(''));
  }
  return names.join('、') + (areas.length > 1 ? `等${areas.length}个` : '');
}
