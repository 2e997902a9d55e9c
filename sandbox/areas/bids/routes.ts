/*
 * Serves the lists of a supplier's bids in two formats, one for the bid app and one with the field
 * names of the older services. Each request takes the account's bids from the store, filters them
 * by status, cuts out a page and converts only the rows on that page. The store keeps one set of
 * bids per account, so the lists, the detail endpoints and the figures for other areas start from
 * the same data. The functions returned at the end read the store anew on each call.
 */
import type { Account } from '../../accounts';
import { dataOnly, type PageQuery } from '../../envelopes';
import type { Services } from '../../services';
import { type Bid, type BidStatus, bidStatuses } from './data';
import { addBidDetailRoutes } from './detail';
import { failure, success } from './envelopes';
import { createBidMessages, createBidTodos } from './notices';
import type { Bids } from './store';

const BID_APP = '/api/hesper/v1/mobile/bidApp';

/** Bid statuses with a tab in the app. "OTHER" contains all remaining statuses. */
const tabs: [code: string, label: string][] = [
  ['ALL', '全部'],
  ['CAN_REGISTER', '报名中'],
  ['WAITING_FOR_TENDER', '待投标'],
  ['PRICE_ADJUSTMENT', '调价中'],
  ['OTHER', '其他'],
];
const tabCodes = tabs.map(([code]) => code);
const statusCodes = Object.keys(bidStatuses) as BidStatus[];
/**
 * Tabs come first, followed by each status that has no tab of its own, so no code appears twice.
 */
const statuses = [
  ...tabs,
  ...statusCodes.filter(code => !tabCodes.includes(code)).map(code => [code, bidStatuses[code].label]),
];

/**
 * The groups overlap: a lost bid counts under "ALL", under "OTHER" and under its own code "LOST".
 * The counts therefore don't add up to the number of bids.
 */
function hasStatus({ status }: Bid, wanted: string) {
  if (wanted === 'OTHER') return !tabCodes.includes(status);
  return wanted === 'ALL' || status === wanted;
}

/** Adds the endpoints that list a supplier's bids. */
export function addBidRoutes({ gateway }: Services, { getStore, getWonBids }: Bids) {
  addBidDetailRoutes(gateway, getStore);

  gateway.post(`${BID_APP}/supPageInviteOrSignCount`, c => {
    const { bids } = getStore(c.var.account);
    return c.json(
      success({
        statusCounts: statuses.map(([code]) => ({
          tandrelSupplierBidStatus: code,
          count: bids.filter(bid => hasStatus(bid, code)).length,
        })),
        tandrelSupplierBidStatusEnumList: statuses.map(([value, label]) => ({ label, value })),
      }),
    );
  });

  gateway.post(`${BID_APP}/supPageInviteOrSign`, async c => {
    const query = await c.req.json<PageQuery<{ tandrelSupplierBidStatus?: string; bidBasicInfoNo?: string }>>();
    const { tandrelSupplierBidStatus: status, bidBasicInfoNo: number = '' } = query.param ?? {};
    // A missing status is an error here, unlike in `supplierTenderList`. To get all bids, the
    // client has to send "ALL".
    if (!status) return c.json(failure('缺少参数 tandrelSupplierBidStatus'));
    // The number matches anywhere in the bid's number, ignoring surrounding spaces. The empty
    // default matches each bid.
    const found = getStore(c.var.account).bids.filter(
      bid => hasStatus(bid, status) && bid.bidBasicInfoNo.includes(number.trim()),
    );
    return c.json(success(getPage(found, query, summarise)));
  });

  // The code of a status is its position in `bidStatuses`. `supplierTenderList` uses the same
  // position to look the status up, so reordering the statuses changes the meaning of the codes.
  gateway.post('/api/hesper/v1/mobile/tender/search/getTenderStatusList', c =>
    c.json(dataOnly(statusCodes.map((status, code) => ({ code, name: bidStatuses[status].label })))),
  );

  gateway.post('/api/hesper/v1/mobile/tender/search/supplierTenderList', async c => {
    const query = await c.req.json<PageQuery<{ tenderStatus?: number }>>();
    // Without a code, index -1 gives undefined and the filter below lets all bids through, as it
    // does for a code out of range. `??` keeps code 0, which is the first status.
    const status = statusCodes[query.param?.tenderStatus ?? -1];
    const found = getStore(c.var.account).bids.filter(bid => !status || bid.status === status);
    return c.json(dataOnly(getPage(found, query, summariseForSibling)));
  });

  return {
    getFigures: (account: Account) => ({ all: getStore(account).bids.length, won: getWonBids(account).length }),
    getMessages: (account: Account) => getStore(account).bids.flatMap(createBidMessages),
    getTodos: (account: Account) => getStore(account).bids.flatMap(createBidTodos),
  };
}

function getPage<Row>(bids: Bid[], { pageNum = 1, pageSize = 20 }: PageQuery<unknown>, toRow: (bid: Bid) => Row) {
  // Pages count from 1. With 48 bids and 20 per page, page 3 starts at index 40 and holds the last
  // 8. A page past the end is empty, but `totalNum` still tells the full count.
  const start = (pageNum - 1) * pageSize;
  return { list: bids.slice(start, start + pageSize).map(toRow), totalNum: bids.length, pageNum, pageSize };
}

/**
 * Fields named in the parameter are withheld or renamed, and the rest go to the client. A field
 * added to `Bid` is therefore sent too, unless it is listed here.
 */
const summarise = ({ status, areas, wins, contact, projectName, reached, hasSignedUp, budget, ...bid }: Bid) => ({
  ...bid,
  tandrelSupplierBidStatus: status,
  basicInfoAreaList: areas.map(areaName => ({ areaName })),
});

/** Formats a bid with the field names of the older services. */
const summariseForSibling = (bid: Bid) => ({
  tenderName: bid.title,
  bizTenderCode: bid.bidBasicInfoNo,
  oldSysNo: bid.oldSysNo,
  dataSourceType: bid.sourceType === 'V1' ? 1 : 2,
  tenderStatusName: bidStatuses[bid.status].label,
  categoryTypeName: bid.systemCategory,
  purchaserUserName: bid.orgName,
  areaList: bid.areas.map(name => ({ name })),
  signUpEndDate: bid.signUpEndDate,
  tenderEndDate: bid.tenderEndDate,
});
