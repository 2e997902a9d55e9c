/*
 * Supplies the texts and file lists of a bid's documents for the detail routes. Titles, company
 * and deadlines come from the bid, while the remaining wording and the files are the same for all
 * bids. The functions only read the bid, and they leave building the URLs to the `getFileUrl` of
 * the caller.
 */
import { createNoticeHtml } from '../tenders/notice';
import type { Bid } from './data';

export type GetFileUrl = (path: string) => string;

const DAY = 86_400_000;
/**
 * Derives the former deadline of a change from the current one, e.g. 7 May for 10 May at the same
 * time of day. The result is an ISO string in UTC. `toISOString` throws on a date that can't be
 * parsed.
 */
const threeDaysBefore = (date?: string) => (date ? new Date(Date.parse(date) - 3 * DAY).toISOString() : undefined);

/** URLs of the sample files. If a URL ends with "_", the file viewer has no preview for the file. */
const getFileUrls = (getFileUrl: GetFileUrl) => ({
  document: getFileUrl('/documents/tender-document.pdf'),
  prices: getFileUrl('/documents/prices.xlsx'),
  drawings: getFileUrl('/documents/attachments.zip?preview=_'),
});

export function getAnnouncement(bid: Bid, getFileUrl: GetFileUrl) {
  const { document, drawings } = getFileUrls(getFileUrl);
  // The detail routes also read `announcementAttachments` and rename `name` and `url` for another
  // response, so changes to these fields affect both.
  return {
    announcementSummary: createNoticeHtml({ name: bid.title, tenderCompanyName: bid.orgName }, getFileUrl),
    announcementAttachments: [
      { name: '招标公告（盖章扫描件）.pdf', url: document },
      { name: '施工图纸及地质勘察报告（含地下室结构、机电综合管线排布）.zip', url: drawings },
    ],
  };
}

export function getTenderFile(bid: Bid, getFileUrl: GetFileUrl) {
  const { document, prices } = getFileUrls(getFileUrl);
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

export const getAnnouncementChange = (bid: Bid, getFileUrl: GetFileUrl) => ({
  oldSignUpDeadLine: threeDaysBefore(bid.signUpEndDate),
  signUpDeadLine: bid.signUpEndDate,
  fileAttachments: [{ name: '招标公告变更说明.pdf', url: getFileUrls(getFileUrl).document }],
});

/**
 * A bid for a public tender may have no tender deadline yet. Then both dates are undefined, and
 * JSON leaves them out.
 */
export const getTenderFileChange = (bid: Bid, getFileUrl: GetFileUrl) => ({
  oldReplyTenderDeadLine: threeDaysBefore(bid.tenderEndDate),
  replyTenderDeadLine: bid.tenderEndDate,
  remark: '<p>第三章“技术要求”中桥架防火等级由<strong>B1级</strong>调整为<strong>A级</strong>，请相应调整报价。</p>',
  haveListChange: true,
  fileAttachments: [{ name: '答疑纪要（第一次）.pdf', url: getFileUrls(getFileUrl).document }],
});

/** Returns the files that the supplier has submitted. Type 1 is the registration, 7 the bid. */
export function getSubmittedFiles(businessType: number, getFileUrl: GetFileUrl) {
  const { document, prices } = getFileUrls(getFileUrl);
  // Only 1 is compared. Any other value gets the files of the bid, including the `NaN` that a
  // missing type turns into.
  if (businessType === 1) return [{ name: '营业执照及资质证书.pdf', url: document }];
  return [
    { name: '商务标.pdf', url: document },
    { name: '已标价工程量清单.xlsx', url: prices },
  ];
}

export const getPriceAdjustmentFiles = (getFileUrl: GetFileUrl) => [
  { name: '第一轮调价说明.pdf', url: getFileUrls(getFileUrl).document },
];
