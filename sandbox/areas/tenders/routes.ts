import { type Account, perAccount } from '../../accounts';
import { openScreen } from '../../commands';
import { daysAfter, toMinute } from '../../dates';
import { done, given, type PageQuery, page, refused } from '../../envelopes';
import { isWithin, regionNamed } from '../../samples/regions';
import { addressOf, type Services } from '../../services';
import type { Notice } from '../messages/data';
import type { Tender } from './data';
import { writeNotice } from './notice';

type Search = { orgCode?: string; query?: string; areaCode?: string; categoryTypeCode?: number; random?: number };

const NO_ORGANIZATION = '缺少参数 orgCode';
const NO_FAVOURITE = '收藏不存在或已取消';

/** Public tenders and each user's favourites among them. */
export function addTenders({ pelloqmt }: Services, tenders: Tender[]) {
  const favouritesOf = perAccount(({ loginName }) => {
    const first = tenders.filter((_, index) => loginName === 'supplier' && index % 3 === 1);
    return new Set(first.map(({ tenderCode }) => tenderCode));
  });
  const find = (code?: string) => tenders.find(({ tenderCode }) => tenderCode === code);

  pelloqmt.post('/portal/tender/search', async c => {
    const query = await c.req.json<PageQuery<Search>>();
    if (!query.param?.orgCode) return c.json(refused(NO_ORGANIZATION));
    const found = page(search(tenders, query.param), query);
    const favourites = favouritesOf(c.var.account);
    const records = found.records.map(tender => ({
      ...summarise(tender),
      amount: tender.amount,
      source: tender.source,
      isCollected: favourites.has(tender.tenderCode),
    }));
    return c.json(given({ ...found, records }));
  });

  pelloqmt.get('/portal/tender/detail', c => {
    const { tenderCode, source, orgCode } = c.req.query();
    if (!orgCode) return c.json(refused(NO_ORGANIZATION));
    const tender = find(tenderCode);
    if (!tender || String(tender.source) !== source) return c.json(done());
    const { areaCodes, ...fields } = tender;
    const tenderNotice = writeNotice(tender, path => addressOf(c, 'files', path));
    return c.json(done({ ...fields, areaList: areaCodes.map(code => ({ name: regionNamed(code) })), tenderNotice }));
  });

  pelloqmt.get('/portal/tender/hasFavorite/:code', c =>
    c.json(done(favouritesOf(c.var.account).has(c.req.param('code')))),
  );

  pelloqmt.post('/portal/tender/favorite', async c => {
    const { tenderCode, dataSourceType } = await c.req.json<{ tenderCode?: string; dataSourceType?: number }>();
    const tender = find(tenderCode);
    if (!tender || tender.source !== dataSourceType) return c.json(refused('招标信息不存在或已撤回'));
    favouritesOf(c.var.account).add(tender.tenderCode);
    return c.json(done(true));
  });

  pelloqmt.delete('/portal/tender/favorite/:code', c => {
    const wasThere = favouritesOf(c.var.account).delete(c.req.param('code'));
    return c.json(wasThere ? done(true) : refused(NO_FAVOURITE));
  });

  pelloqmt.post('/portal/tender/favorite/search', async c => {
    const query = await c.req.json<PageQuery<Search>>();
    if (!query.param?.orgCode) return c.json(refused(NO_ORGANIZATION));
    const newestFirst = [...favouritesOf(c.var.account)].reverse().map(find);
    const found = page(
      newestFirst.filter(tender => tender !== undefined),
      query,
    );
    const records = found.records.map(tender => ({
      ...summarise(tender),
      code: tender.tenderCode,
      dataSourceType: tender.source,
      status: statusOf(tender),
    }));
    return c.json(given({ ...found, records }));
  });

  pelloqmt.post('/portal/tender/favorite/cancel', async c => {
    const codes = await c.req.json<string[]>();
    if (!Array.isArray(codes) || codes.length === 0) return c.json(refused('请选择要取消的收藏'));
    const favourites = favouritesOf(c.var.account);
    if (codes.some(code => !favourites.has(code))) return c.json(refused(NO_FAVOURITE));
    for (const code of codes) favourites.delete(code);
    return c.json(done(true));
  });

  return {
    messagesOf: (account: Account) =>
      tenders.filter(({ tenderCode }) => favouritesOf(account).has(tenderCode)).flatMap(reminderFor),
  };
}

const REMINDS_BEFORE = 3;

/** Told to whoever has it among the favourites. */
function reminderFor({ tenderId, tenderCode, source, name, signUpEndDate }: Tender): Notice[] {
  if (!signUpEndDate || Date.parse(signUpEndDate) < Date.now()) return [];
  return [
    {
      id: tenderId,
      appCode: 'BID',
      title: '报名截止提醒',
      content: `您收藏的“${name}”将于${toMinute(signUpEndDate)}截止报名。`,
      date: daysAfter(signUpEndDate, -REMINDS_BEFORE),
      buttonTips: '查看招标信息',
      appUrl: openScreen('BussinessTenderInfo', { bizTenderCode: tenderCode, dataSource: source, routerTitle: name }),
    },
  ];
}

function search(tenders: Tender[], { query = '', areaCode, categoryTypeCode, random }: Search) {
  const found = tenders.filter(
    ({ name, tenderCompanyName, tenderCode, areaCodes, type }) =>
      [name, tenderCompanyName, tenderCode].some(text => text.includes(query.trim())) &&
      (!areaCode || areaCodes.some(code => isWithin(code, areaCode))) &&
      (categoryTypeCode === undefined || type === categoryTypeCode),
  );
  // Recommendations are tenders that one can still take part in.
  return random ? found.filter(tender => statusOf(tender) !== CLOSED) : found;
}

const CLOSED = 4;

/** 1 while suppliers sign up, 2 while they bid. */
function statusOf({ signUpEndDate = '', tenderEndDate = '' }: Tender) {
  if (Date.parse(signUpEndDate) > Date.now()) return 1;
  return Date.parse(tenderEndDate) > Date.now() ? 2 : CLOSED;
}

const summarise = ({ areaCodes, source, amount, publishDate, tenderId, ...tender }: Tender) => ({
  ...tender,
  area: areaCodes.map(regionNamed).join(','),
});
