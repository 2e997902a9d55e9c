import type { Context } from 'hono';
import type { Account } from '../../accounts';
import { perAccount } from '../../accounts';
import { given } from '../../envelopes';
import { addressOf, type Env, type Service } from '../../services';
import { writeNotice } from '../tenders/notice';
import { done, refused } from './answers';
import { type Bid, type BidStore, bidStatuses, signFor } from './data';
import {
  adjustmentFiles,
  announcementChangeOf,
  announcementOf,
  type FileAddress,
  submittedFiles,
  tenderFileChangeOf,
  tenderFileOf,
} from './papers';
import { entryOf, progressOf, type ReadMarks } from './progress';

type Body = Record<string, string | number | undefined>;
type Request = { bid: Bid; body: Body; fileAddress: FileAddress; read: ReadMarks };

const BID_APP = '/api/hesper/v1/mobile/bidApp';
const OLD_PREFIXES = ['/api', '/api/palvex/v1'];

/** What both generations of the services answer: the path of the newer, that of the older, and the data. */
const reads: [path: string, oldPath: string, answer: (request: Request) => unknown][] = [
  ['getAnnouncementInfo', 'QueryTenderAnnouncement', ({ bid, fileAddress }) => announcementOf(bid, fileAddress)],
  ['queryBidFileInfo', 'QueryTenderFile', ({ bid, fileAddress }) => tenderFileOf(bid, fileAddress)],
  [
    'getAnnouncementChange',
    'QueryTenderAnnouncementChangeByChangeSysNo',
    ({ bid, body, read, fileAddress }) => {
      markRead(bid, 10, body.announcementChangeBizNo ?? body.tenderChangeSysNo, read);
      return announcementChangeOf(bid, fileAddress);
    },
  ],
  [
    'getBidFileChange',
    'QueryTenderFileChangeByChangeSysNo',
    ({ bid, body, read, fileAddress }) => {
      markRead(bid, 80, body.bidFileChangeBizNo ?? body.tenderChangeSysNo, read);
      return tenderFileChangeOf(bid, fileAddress);
    },
  ],
];

const signings: [path: string, oldPath: string, nodes: number[]][] = [
  ['signTenderNotice', 'SupplierSignAnnouncement', [10]],
  ['signForTenderFile', 'SignTenderFile', [80]],
  ['supplierSignTenderResult', 'SupplierSignTenderResult', [120]],
];

function markRead({ bidBasicInfoNo }: Bid, node: number, number: unknown, read: ReadMarks) {
  if (number) read.add(`${bidBasicInfoNo}-${node}`);
}

/** A tender's steps and papers, and what its supplier signs for. */
export function addBidDetails(gateway: Service, storeOf: (account: Account) => BidStore) {
  const readOf = perAccount((): ReadMarks => new Set());

  /** Answers for the tender that the request names: by its number, or by its key in the older services. */
  const answerWith = (answer: (request: Request) => unknown, wrap: (data: unknown) => unknown = done) =>
    async function respond(c: Context<Env>) {
      const body: Body = c.req.method === 'GET' ? c.req.query() : await c.req.json();
      const store = storeOf(c.var.account);
      const number = body.bidBasicInfoNo ?? body.bizTenderCode;
      const bid = body.tenderSysNo
        ? store.findOld(body.tenderSysNo)
        : store.open(number === undefined ? undefined : String(number));
      if (!bid) return c.json(refused('标讯不存在或已撤回'));
      const fileAddress = (path: string) => addressOf(c, 'files', path);
      try {
        return c.json(wrap(answer({ bid, body, fileAddress, read: readOf(c.var.account) })) as object);
      } catch (refusal) {
        return c.json(refused((refusal as Error).message));
      }
    };
  const addOld = (path: string, respond: (c: Context<Env>) => Promise<Response>) => {
    for (const prefix of OLD_PREFIXES) gateway.on(['GET', 'POST'], `${prefix}/tender/TenderApp/${path}`, respond);
  };
  // The older services put one envelope into the other.
  const wrapTwice = (data: unknown) => given({ success: true, data });

  for (const [path, oldPath, answer] of reads) {
    gateway.post(`${BID_APP}/${path}`, answerWith(answer));
    addOld(oldPath, answerWith(answer));
  }
  for (const [path, oldPath, nodes] of signings) {
    const sign = ({ bid }: Request) => {
      if (!nodes.some(node => signFor(bid, node))) throw new Error('没有需要签收的内容，请刷新后查看');
      return true;
    };
    gateway.post(`${BID_APP}/${path}`, answerWith(sign, given));
    addOld(oldPath, answerWith(sign, wrapTwice));
  }

  gateway.post(
    `${BID_APP}/tenderDetail`,
    answerWith(({ bid, read }) => ({ tenderDetailNodes: progressOf(bid, read), bidBasicInfo: describe(bid) })),
  );
  gateway.get(
    `${BID_APP}/checkSupplierEntryInfo`,
    answerWith(({ bid }) => entryOf(bid)),
  );
  for (const [path, businessType] of [
    ['getTenderAttachments', 7],
    ['getPartakeAttachment', 1],
  ] as const) {
    gateway.post(
      `${BID_APP}/${path}`,
      answerWith(({ fileAddress }) => ({ attachments: submittedFiles(businessType, fileAddress) })),
    );
  }
  gateway.post(
    `${BID_APP}/getAdjustPriceAttachments`,
    answerWith(({ fileAddress }) => ({ attachments: adjustmentFiles(fileAddress) }), given),
  );
  gateway.post(`${BID_APP}/updateContactInfo`, answerWith(updateContact, given));

  addOld(
    'GetBidNodeSummary',
    answerWith(({ bid, read }) => progressOf(bid, read)),
  );
  addOld(
    'QueryTenderSupplierFileAttachments',
    answerWith(({ body, fileAddress }) => submittedFiles(Number(body.businessType), fileAddress)),
  );
  addOld(
    'QueryTenderAdjustPriceFile',
    answerWith(({ fileAddress }) => adjustmentFiles(fileAddress), wrapTwice),
  );
  addOld('UpdateContactInfo', answerWith(updateContact, wrapTwice));

  gateway.post(
    '/api/hesper/v1/mobile/third/getTenderDetail',
    answerWith(({ bid, fileAddress }) => describeForSibling(bid, fileAddress)),
  );
  gateway.post('/api/hesper/v1/mobile/userInfo/isCollectTender', c => c.json(done(false)));
  gateway.post(
    '/api/hesper/v1/mobile/third/signTenderNotice',
    answerWith(({ bid, body }) => {
      if (!/^[\d.]+$|:/.test(String(body.ip ?? ''))) throw new Error('缺少参数 ip');
      return signFor(bid, 10);
    }),
  );
}

function updateContact({ bid, body: { contactName, contactPhone, contactEmail } }: Request) {
  if (!contactName || !contactPhone || !contactEmail) throw new Error('联系人信息不完整');
  if (Date.parse(bid.signUpEndDate ?? '') < Date.now()) throw new Error('报名已截止，不能修改联系人');
  bid.contact = { name: String(contactName), phone: String(contactPhone), email: String(contactEmail) };
  return true;
}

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

const describeForSibling = (bid: Bid, fileAddress: FileAddress) => ({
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
  tenderContent: writeNotice({ name: bid.title, tenderCompanyName: bid.orgName }, fileAddress),
  attachmentList: announcementOf(bid, fileAddress).announcementAttachments.map(({ name, url }) => ({
    fileName: name,
    absoluteUrl: url,
  })),
  bidStatus: bidStatuses[bid.status].node,
});
