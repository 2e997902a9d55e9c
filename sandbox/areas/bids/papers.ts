/*
 * Builds the texts and attachment lists for a bid's announcement, tender file, later changes and
 * the supplier's own submissions. Each exported function takes a `fileAddress` that turns a path
 * into a URL, and `files` applies it to three fixed paths, so attachments with different names can
 * open the same document. Nothing is stored: each call derives its result from its arguments.
 */
import { writeNotice } from '../tenders/notice';
import type { Bid } from './data';

export type FileAddress = (path: string) => string;

const DAY = 86_400_000;
/**
 * Returns the time three days earlier as a UTC string, so 2024-05-10T00:00:00Z becomes
 * 2024-05-07T00:00:00.000Z. Without a date it returns undefined; a text that can't be parsed makes
 * `toISOString` throw a RangeError.
 */
const before = (date?: string) => (date ? new Date(Date.parse(date) - 3 * DAY).toISOString() : undefined);

/** An address that ends with "_" belongs to a file that the viewer can't show. */
const files = (fileAddress: FileAddress) => ({
  document: fileAddress('/documents/tender-document.pdf'),
  prices: fileAddress('/documents/prices.xlsx'),
  drawings: fileAddress('/documents/attachments.zip?preview=_'),
});

export function announcementOf(bid: Bid, fileAddress: FileAddress) {
  const { document, drawings } = files(fileAddress);
  return {
    announcementSummary: writeNotice({ name: bid.title, tenderCompanyName: bid.orgName }, fileAddress),
    announcementAttachments: [
      { name: '招标公告（盖章扫描件）.pdf', url: document },
      { name: '施工图纸及地质勘察报告（含地下室结构、机电综合管线排布）.zip', url: drawings },
    ],
  };
}

export function tenderFileOf(bid: Bid, fileAddress: FileAddress) {
  const { document, prices } = files(fileAddress);
  return {
    tenderFileSummary: `
      <h3>${bid.title}招标文件</h3>
      <p>投标人应在投标截止时间前上传<strong>商务标</strong>、<strong>技术标</strong>与报价清单，三者缺一不可。</p>
      <ol><li>报价含税、含运费，卸货由招标人负责；</li><li>付款方式：货到验收后30日内支付80%，结算后付至97%；</li>
      <li>质量保证金3%，保修期满后无息退还。</li></ol>`,
    tenderFileAttachments: [
      { name: '招标文件.pdf', url: document },
      { name: '工程量清单及最高限价.xlsx', url: prices },
    ],
  };
}

/**
 * The bid's present deadline serves as the new one, and the old one is computed back from it. A
 * bid without a deadline gets undefined for both.
 */
export const announcementChangeOf = (bid: Bid, fileAddress: FileAddress) => ({
  oldSignUpDeadLine: before(bid.signUpEndDate),
  signUpDeadLine: bid.signUpEndDate,
  fileAttachments: [{ name: '招标公告变更说明.pdf', url: files(fileAddress).document }],
});

export const tenderFileChangeOf = (bid: Bid, fileAddress: FileAddress) => ({
  oldReplyTenderDeadLine: before(bid.tenderEndDate),
  replyTenderDeadLine: bid.tenderEndDate,
  remark: '<p>第三章“技术要求”中桥架防火等级由<strong>B1级</strong>调整为<strong>A级</strong>，请相应调整报价。</p>',
  haveListChange: true,
  fileAttachments: [{ name: '答疑纪要（第一次）.pdf', url: files(fileAddress).document }],
});

/** What the supplier has handed in: 1 with its sign-up, 7 with its bid. */
export function submittedFiles(businessType: number, fileAddress: FileAddress) {
  const { document, prices } = files(fileAddress);
  // Any number other than 1, not just 7, falls through to the bid documents.
  if (businessType === 1) return [{ name: '营业执照及资质证书.pdf', url: document }];
  return [
    { name: '商务标.pdf', url: document },
    { name: '已标价工程量清单.xlsx', url: prices },
  ];
}

export const adjustmentFiles = (fileAddress: FileAddress) => [
  { name: '第一轮调价说明.pdf', url: files(fileAddress).document },
];
