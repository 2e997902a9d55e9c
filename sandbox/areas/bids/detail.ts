/*
 * Serves the detail view of a bid under the paths of the new and the older bid service, with the
 * same functions behind both. `createHandler` reads the parameters, finds the bid in the account's
 * store, calls `getData` and wraps the result. To refuse a request, `getData` throws, and the
 * message ends up in `desc`. Signing and contact changes alter the stored bid itself, so later
 * requests see them. Read marks for changed documents are kept apart from the bid, in one set per
 * account.
 */
import type { Context } from 'hono';
import type { Account } from '../../accounts';
import { memoizeByAccount } from '../../accounts';
import { dataOnly } from '../../envelopes';
import { type Env, getServiceUrl, type Service } from '../../services';
import { createNoticeHtml } from '../tenders/notice';
import { type Bid, type BidStore, bidStatuses, signForDocument } from './data';
import {
  type GetFileUrl,
  getAnnouncement,
  getAnnouncementChange,
  getPriceAdjustmentFiles,
  getSubmittedFiles,
  getTenderFile,
  getTenderFileChange,
} from './documents';
import { failure, success } from './envelopes';
import { getAdmission, getBidProgress, type ReadChanges } from './progress';

/**
 * Query parameters arrive as strings, JSON values may be numbers. Values are therefore converted
 * before they are compared or stored.
 */
type Body = Record<string, string | number | undefined>;
type Request = { bid: Bid; body: Body; getFileUrl: GetFileUrl; read: ReadChanges };

const BID_APP = '/api/hesper/v1/mobile/bidApp';
const OLD_PREFIXES = ['/api', '/api/palvex/v1'];

/** Read endpoints of the new and the older bid service: new path, old path, and the function that returns the data. */
const reads: [path: string, oldPath: string, getData: (request: Request) => unknown][] = [
  ['getAnnouncementInfo', 'QueryTenderAnnouncement', ({ bid, getFileUrl }) => getAnnouncement(bid, getFileUrl)],
  ['queryBidFileInfo', 'QueryTenderFile', ({ bid, getFileUrl }) => getTenderFile(bid, getFileUrl)],
  [
    'getAnnouncementChange',
    'QueryTenderAnnouncementChangeByChangeSysNo',
    ({ bid, body, read, getFileUrl }) => {
      // The two services name the change number differently, so either name is accepted. 10 is the
      // progress step of the announcement, 80 below that of the tender file.
      markRead(bid, 10, body.announcementChangeBizNo ?? body.tenderChangeSysNo, read);
      return getAnnouncementChange(bid, getFileUrl);
    },
  ],
  [
    'getBidFileChange',
    'QueryTenderFileChangeByChangeSysNo',
    ({ bid, body, read, getFileUrl }) => {
      markRead(bid, 80, body.bidFileChangeBizNo ?? body.tenderChangeSysNo, read);
      return getTenderFileChange(bid, getFileUrl);
    },
  ],
];

/**
 * The numbers are the `node` codes from `bidStatuses`. Code 120 also belongs to won and lost bids,
 * but `signForDocument` refuses those because no status follows theirs.
 */
const signings: [path: string, oldPath: string, nodes: number[]][] = [
  ['signTenderNotice', 'SupplierSignAnnouncement', [10]],
  ['signForTenderFile', 'SignTenderFile', [80]],
  ['supplierSignTenderResult', 'SupplierSignTenderResult', [120]],
];

/**
 * The number only shows that the request is about a change. The key consists of bid and step, so
 * all changes of one step share one mark, such as `<tender number>-80`.
 */
function markRead({ bidBasicInfoNo }: Bid, node: number, number: unknown, read: ReadChanges) {
  if (number) read.add(`${bidBasicInfoNo}-${node}`);
}

/** Adds the endpoints for a bid's progress steps and documents, and for signing for documents. */
export function addBidDetailRoutes(gateway: Service, getStore: (account: Account) => BidStore) {
  // Created once for all routes. A set made inside the handler would forget the marks after each
  // request.
  const getReadChanges = memoizeByAccount((): ReadChanges => new Set());

  /**
   * Creates a handler that finds the requested bid, by tender number or by its id in the older services, and responds
   * with the result of `getData`.
   */
  const createHandler = (getData: (request: Request) => unknown, wrap: (data: unknown) => unknown = success) =>
    async function respond(c: Context<Env>) {
      const body: Body = c.req.method === 'GET' ? c.req.query() : await c.req.json();
      const store = getStore(c.var.account);
      const number = body.bidBasicInfoNo ?? body.bizTenderCode;
      // The older id takes precedence if it is given and not 0. Otherwise `open` may create an
      // invited bid for a public tender, so even a read request can add to the store. Its lookup
      // compares with `===`, hence the conversion to a string.
      const bid = body.tenderSysNo
        ? store.findByOldNo(body.tenderSysNo)
        : store.open(number === undefined ? undefined : String(number));
      if (!bid) return c.json(failure('标讯不存在或已撤回'));
      const getFileUrl = (path: string) => getServiceUrl(c, 'files', path);
      // `getData` is called inside the `try`, so its errors become a regular answer. `c.json`
      // sends status 200 here, and clients have to check `success`. Failures have this flat form
      // whichever `wrap` the route uses.
      try {
        return c.json(wrap(getData({ bid, body, getFileUrl, read: getReadChanges(c.var.account) })) as object);
      } catch (error) {
        return c.json(failure((error as Error).message));
      }
    };
  const addOld = (path: string, respond: (c: Context<Env>) => Promise<Response>) => {
    // Each older path is registered under both prefixes and for both methods, which is why the
    // handler has to read query parameters as well as JSON.
    for (const prefix of OLD_PREFIXES) gateway.on(['GET', 'POST'], `${prefix}/tender/TenderApp/${path}`, respond);
  };
  // The older services nest one response envelope in another.
  const wrapTwice = (data: unknown) => dataOnly({ success: true, data });

  for (const [path, oldPath, getData] of reads) {
    gateway.post(`${BID_APP}/${path}`, createHandler(getData));
    addOld(oldPath, createHandler(getData));
  }
  for (const [path, oldPath, nodes] of signings) {
    const sign = ({ bid }: Request) => {
      // `signForDocument` moves the bid to its next status, so signing twice fails: after the
      // first call an invited bid is in registration, where nothing is left to sign for.
      if (!nodes.some(node => signForDocument(bid, node))) throw new Error('没有需要签收的内容，请刷新后查看');
      return true;
    };
    gateway.post(`${BID_APP}/${path}`, createHandler(sign, dataOnly));
    addOld(oldPath, createHandler(sign, wrapTwice));
  }

  gateway.post(
    `${BID_APP}/tenderDetail`,
    createHandler(({ bid, read }) => ({ tenderDetailNodes: getBidProgress(bid, read), bidBasicInfo: describe(bid) })),
  );
  // A GET route, so the bid's number comes from the query.
  gateway.get(
    `${BID_APP}/checkSupplierEntryInfo`,
    createHandler(({ bid }) => getAdmission(bid)),
  );
  // The list of files doesn't depend on the bid, but the request still has to name one that
  // exists.
  for (const [path, businessType] of [
    ['getTenderAttachments', 7],
    ['getPartakeAttachment', 1],
  ] as const) {
    gateway.post(
      `${BID_APP}/${path}`,
      createHandler(({ getFileUrl }) => ({ attachments: getSubmittedFiles(businessType, getFileUrl) })),
    );
  }
  gateway.post(
    `${BID_APP}/getAdjustPriceAttachments`,
    createHandler(({ getFileUrl }) => ({ attachments: getPriceAdjustmentFiles(getFileUrl) }), dataOnly),
  );
  gateway.post(`${BID_APP}/updateContactInfo`, createHandler(updateContact, dataOnly));

  addOld(
    'GetBidNodeSummary',
    createHandler(({ bid, read }) => getBidProgress(bid, read)),
  );
  // Here the client chooses the type itself, while the two routes above fix it by path.
  addOld(
    'QueryTenderSupplierFileAttachments',
    createHandler(({ body, getFileUrl }) => getSubmittedFiles(Number(body.businessType), getFileUrl)),
  );
  addOld(
    'QueryTenderAdjustPriceFile',
    createHandler(({ getFileUrl }) => getPriceAdjustmentFiles(getFileUrl), wrapTwice),
  );
  addOld('UpdateContactInfo', createHandler(updateContact, wrapTwice));

  gateway.post(
    '/api/hesper/v1/mobile/third/getTenderDetail',
    createHandler(({ bid, getFileUrl }) => describeForSibling(bid, getFileUrl)),
  );
  // Doesn't go through `createHandler`, so it answers `false` without looking for a bid.
  gateway.post('/api/hesper/v1/mobile/userInfo/isCollectTender', c => c.json(success(false)));
  gateway.post(
    '/api/hesper/v1/mobile/third/signTenderNotice',
    createHandler(({ bid, body }) => {
      // Accepts digits and dots alone, or any text with a colon, as in IPv6. A missing value is
      // refused before anything is signed.
      if (!/^[\d.]+$|:/.test(String(body.ip ?? ''))) throw new Error('缺少参数 ip');
      // Unlike in the signing routes above, having nothing to sign for is no error: the answer is
      // a success with `false` as its data.
      return signForDocument(bid, 10);
    }),
  );
}

/**
 * All checks come before the assignment, so a refused request leaves the old contact complete.
 * Without a registration deadline the date is `NaN`, the comparison is false, and the change goes
 * through.
 */
function updateContact({ bid, body: { contactName, contactPhone, contactEmail } }: Request) {
  if (!contactName || !contactPhone || !contactEmail) throw new Error('联系人信息不完整');
  if (Date.parse(bid.signUpEndDate ?? '') < Date.now()) throw new Error('报名已截止，不能修改联系人');
  bid.contact = { name: String(contactName), phone: String(contactPhone), email: String(contactEmail) };
  return true;
}

/**
 * `bidStatus` is the code of the progress step, not the status itself. Bids waiting for a tender,
 * submitted or in price adjustment all have 100, and only `bidStatusMessage` tells them apart.
 */
const describe = (bid: Bid) => ({
  title: bid.title,
  systemCategory: { systemCategoryName1: bid.systemCategory },
  bidStatusMessage: bidStatuses[bid.status].label,
  projectInfos: bid.projectName ? [{ projectName: bid.projectName }] : [],
  areas: bid.areas.map(areaName => ({ areaName })),
  bidBasicInfoNo: bid.bidBasicInfoNo,
  orgName: bid.orgName,
  publishTime: bid.publishTime,
  bidStatus: bidStatuses[bid.status].node,
});

/**
 * Carries largely the same data under other field names. `projectId` holds the bid's older id, and
 * `isSign` is true for every status after the invitation.
 */
const describeForSibling = (bid: Bid, getFileUrl: GetFileUrl) => ({
  tenderName: bid.title,
  categoryTypeName: bid.systemCategory,
  tenderStatusName: bidStatuses[bid.status].label,
  publishDate: bid.publishTime,
  projectName: bid.projectName,
  projectId: bid.oldSysNo,
  bizTenderCode: bid.bidBasicInfoNo,
  purchaserUserName: bid.orgName,
  areaList: bid.areas.map(name => ({ name })),
  tenderEndDate: bid.tenderEndDate,
  signUpEndDate: bid.signUpEndDate,
  isSign: bid.status !== 'INVITED',
  tenderContent: createNoticeHtml({ name: bid.title, tenderCompanyName: bid.orgName }, getFileUrl),
  attachmentList: getAnnouncement(bid, getFileUrl).announcementAttachments.map(({ name, url }) => ({
    fileName: name,
    absoluteUrl: url,
  })),
  bidStatus: bidStatuses[bid.status].node,
});
