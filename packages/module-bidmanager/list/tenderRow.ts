import { splitCharacters } from '@pelloq/look/text';
import { ProcurementData } from '../codes';
import type { ServerTime } from '../records';
import type { BidDetailScreenParams, TenderItem } from '../routes';

/** Tender in a list. The services of this app and of the Tandrel app send different fields. */
export type TenderRow = {
  oldSysNo?: string | number;
  tenderEndDate?: ServerTime;
  signUpEndDate?: ServerTime;
  publishTime?: ServerTime;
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

export function getTenderDeadline({
  tenderEndDate,
  signUpEndDate,
}: Pick<TenderRow, 'tenderEndDate' | 'signUpEndDate'>) {
  if (tenderEndDate) return { label: '投标截止', time: tenderEndDate };
  return signUpEndDate ? { label: '报名截止', time: signUpEndDate } : undefined;
}

/** Whether the app can open a tender. It has no detail screen for tenders from the older bidding site (ZHAOCAI). */
export const canOpenTenderInApp = ({ sourceType }: TenderRow) => sourceType !== ProcurementData.ZHAOCAI;

const toItem = ({ bidBasicInfoNo = '', oldSysNo, sourceType }: TenderRow): TenderItem => ({
  bizTenderCode: bidBasicInfoNo,
  dataSource: sourceType ?? '',
  tenderId: bidBasicInfoNo,
  oldSysNo,
  bidBasicInfoNo,
});

const toTandrelItem = ({ bizTenderCode = '', oldSysNo = '', dataSourceType = '' }: TenderRow): TenderItem => ({
  bizTenderCode,
  dataSource: dataSourceType,
  tenderId: oldSysNo,
  oldSysNo,
});

/** Returns the parameters of the detail screen, where the user can step through all tenders of the list. */
export function getBidDetailParams(rows: TenderRow[], index: number, isTandrel: boolean): BidDetailScreenParams {
  const { oldSysNo, bidBasicInfoNo, tenderStatusName } = rows[index];
  return {
    items: rows.map(isTandrel ? toTandrelItem : toItem),
    index,
    canCollect: false,
    tenderStatusName,
    tenderDetail: isTandrel ? {} : { oldSysNo, bidBasicInfoNo },
  };
}

const MAX_NAME_LENGTH = 5;
const MAX_TEXT_LENGTH = 7;

/**
 * Formats area names for a tag on a tender's card. Lists as many names as fit, followed by the total number of areas.
 */
export function abbreviateAreaNames(areas: TenderRow['areaList']) {
  if (!areas?.length) return '';
  const names: string[] = [];
  let length = 0;
  for (const { name } of areas) {
    const characters = splitCharacters(name);
    // Replaces the middle of a long name with dots.
    if (characters.length > MAX_NAME_LENGTH) characters.splice(2, characters.length - 4, '.', '.', '.');
    length += characters.length;
    if (length > MAX_TEXT_LENGTH) {
      names.push('...');
      break;
    }
    names.push(characters.join(''));
  }
  return names.join('、') + (areas.length > 1 ? `等${areas.length}个` : '');
}
