/*
 * Lets users search tenders, open one with its notice, and keep favourites. Favourites are a set
 * of tender codes per account, which the endpoints change in place and which also marks search
 * results and selects the reminders returned by getMessages. Whether a tender is open is worked
 * out from its deadlines at each request, so nothing has to be updated as time passes.
 */
import { type Account, memoizeByAccount } from '../../accounts';
import { createScreenLink } from '../../commands';
import { addDays, formatToMinutes } from '../../dates';
import { dataOnly, failure, type PageQuery, page, success } from '../../envelopes';
import { getRegionName, isRegionWithin } from '../../samples/regions';
import { getServiceUrl, type Services } from '../../services';
import type { Notice } from '../messages/data';
import type { Tender } from './data';
import { createNoticeHtml } from './notice';

type Search = { orgCode?: string; query?: string; areaCode?: string; categoryTypeCode?: number; random?: number };

const NO_ORGANIZATION = '缺少参数 orgCode';
const NO_FAVOURITE = '收藏不存在或已取消';

/** Adds the endpoints for public tenders and for each user's favourites. */
export function addTenderRoutes({ pelloqmt }: Services, tenders: Tender[]) {
  // The account supplier starts with the tenders at indexes 1, 4, 7 and so on, all others with
  // none. The same set must come back for an account each time, since the endpoints add to it and
  // delete from it.
  const getFavourites = memoizeByAccount(({ loginName }) => {
    const first = tenders.filter((_, index) => loginName === 'supplier' && index % 3 === 1);
    return new Set(first.map(({ tenderCode }) => tenderCode));
  });
  const find = (code?: string) => tenders.find(({ tenderCode }) => tenderCode === code);

  pelloqmt.post('/portal/tender/search', async c => {
    const query = await c.req.json<PageQuery<Search>>();
    // The organization must be present, but it has no influence on the results.
    if (!query.param?.orgCode) return c.json(failure(NO_ORGANIZATION));
    const found = page(search(tenders, query.param), query);
    const favourites = getFavourites(c.var.account);
    // Adds amount and source again, because summarise removes them.
    const records = found.records.map(tender => ({
      ...summarise(tender),
      amount: tender.amount,
      source: tender.source,
      isCollected: favourites.has(tender.tenderCode),
    }));
    return c.json(dataOnly({ ...found, records }));
  });

  pelloqmt.get('/portal/tender/detail', c => {
    const { tenderCode, source, orgCode } = c.req.query();
    if (!orgCode) return c.json(failure(NO_ORGANIZATION));
    const tender = find(tenderCode);
    // Query values are strings, so the numeric source is converted before comparing. An unknown
    // tender or a wrong source gives a success reply without data, not a failure.
    if (!tender || String(tender.source) !== source) return c.json(success());
    // Region codes are replaced by a list of names, and the other fields are sent as they are.
    const { areaCodes, ...fields } = tender;
    const tenderNotice = createNoticeHtml(tender, path => getServiceUrl(c, 'files', path));
    return c.json(
      success({ ...fields, areaList: areaCodes.map(code => ({ name: getRegionName(code) })), tenderNotice }),
    );
  });

  pelloqmt.get('/portal/tender/hasFavorite/:code', c =>
    c.json(success(getFavourites(c.var.account).has(c.req.param('code')))),
  );

  pelloqmt.post('/portal/tender/favorite', async c => {
    const { tenderCode, dataSourceType } = await c.req.json<{ tenderCode?: string; dataSourceType?: number }>();
    const tender = find(tenderCode);
    // Here the source comes from JSON as a number and is compared directly, unlike in the detail
    // endpoint.
    if (!tender || tender.source !== dataSourceType) return c.json(failure('招标信息不存在或已撤回'));
    // Saving a tender twice changes nothing: a set keeps the entry once, at its first position.
    getFavourites(c.var.account).add(tender.tenderCode);
    return c.json(success(true));
  });

  pelloqmt.delete('/portal/tender/favorite/:code', c => {
    // Set.delete returns false if the code wasn't in the set, which becomes the failure reply.
    const wasThere = getFavourites(c.var.account).delete(c.req.param('code'));
    return c.json(wasThere ? success(true) : failure(NO_FAVOURITE));
  });

  pelloqmt.post('/portal/tender/favorite/search', async c => {
    const query = await c.req.json<PageQuery<Search>>();
    if (!query.param?.orgCode) return c.json(failure(NO_ORGANIZATION));
    // A set iterates in the order of insertion, so reversing it puts the latest favourite first.
    // Paging has to come after this step.
    const newestFirst = [...getFavourites(c.var.account)].reverse().map(find);
    const found = page(
      newestFirst.filter(tender => tender !== undefined),
      query,
    );
    // Favourites carry the code and source under other names than search results do, and have a
    // status in place of the amount.
    const records = found.records.map(tender => ({
      ...summarise(tender),
      code: tender.tenderCode,
      dataSourceType: tender.source,
      status: getStatus(tender),
    }));
    return c.json(dataOnly({ ...found, records }));
  });

  pelloqmt.post('/portal/tender/favorite/cancel', async c => {
    const codes = await c.req.json<string[]>();
    if (!Array.isArray(codes) || codes.length === 0) return c.json(failure('请选择要取消的收藏'));
    const favourites = getFavourites(c.var.account);
    // Checks all codes before deleting any, so one unknown code leaves the favourites untouched. A
    // code listed twice passes, since nothing has been removed at this point.
    if (codes.some(code => !favourites.has(code))) return c.json(failure(NO_FAVOURITE));
    for (const code of codes) favourites.delete(code);
    return c.json(success(true));
  });

  return {
    // Reminders follow the order of the tenders, not the order in which they were saved.
    getMessages: (account: Account) =>
      tenders.filter(({ tenderCode }) => getFavourites(account).has(tenderCode)).flatMap(createReminders),
  };
}

/**
 * In days. Registration that ends on the 10th gives a reminder dated the 7th.
 */
const REMINDS_BEFORE = 3;

/** Creates a reminder of the registration deadline for users who have saved the tender as a favourite. */
function createReminders({ tenderId, tenderCode, source, name, signUpEndDate }: Tender): Notice[] {
  // No reminder without a deadline or after it has passed. The empty array disappears in the
  // flatMap of getMessages.
  if (!signUpEndDate || Date.parse(signUpEndDate) < Date.now()) return [];
  return [
    {
      id: tenderId,
      appCode: 'BID',
      title: '报名截止提醒',
      content: `您收藏的“${name}”将于${formatToMinutes(signUpEndDate)}截止报名。`,
      date: addDays(signUpEndDate, -REMINDS_BEFORE),
      buttonTips: '查看招标信息',
      appUrl: createScreenLink('BussinessTenderInfo', {
        bizTenderCode: tenderCode,
        dataSource: source,
        routerTitle: name,
      }),
    },
  ];
}

/**
 * Combines all filters. The trimmed text may occur in the name, the company or the tender code,
 * and an empty text matches every tender. The category is compared with undefined because 0 is a
 * valid category.
 */
function search(tenders: Tender[], { query = '', areaCode, categoryTypeCode, random }: Search) {
  const found = tenders.filter(
    ({ name, tenderCompanyName, tenderCode, areaCodes, type }) =>
      [name, tenderCompanyName, tenderCode].some(text => text.includes(query.trim())) &&
      (!areaCode || areaCodes.some(code => isRegionWithin(code, areaCode))) &&
      (categoryTypeCode === undefined || type === categoryTypeCode),
  );
  // Recommendations only include tenders that are still open.
  return random ? found.filter(tender => getStatus(tender) !== CLOSED) : found;
}

/**
 * Also used by search to leave closed tenders out of recommendations.
 */
const CLOSED = 4;

/** Returns 1 while suppliers can register, 2 while they can submit bids, and 4 when the tender is closed. */
function getStatus({ signUpEndDate = '', tenderEndDate = '' }: Tender) {
  // Missing dates become '', which parses to NaN. Comparisons with NaN are false, so a tender
  // without deadlines counts as closed. If registration ended 90 minutes ago and bidding ends
  // seven days after it, the result is 2. If both ended together, it goes from 1 straight to 4.
  if (Date.parse(signUpEndDate) > Date.now()) return 1;
  return Date.parse(tenderEndDate) > Date.now() ? 2 : CLOSED;
}

/**
 * Drops the fields that not every list shows, so callers add back what they need. The regions
 * become one string of names separated by commas.
 */
const summarise = ({ areaCodes, source, amount, publishDate, tenderId, ...tender }: Tender) => ({
  ...tender,
  area: areaCodes.map(getRegionName).join(','),
});
