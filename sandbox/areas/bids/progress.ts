/*
 * Derives the progress steps of a bid from its status and a few dates. The node number of the
 * status is compared with each step's code to tell which steps have arrived or succeeded, and the
 * steps that follow other rules override those flags. Times of past events come from the bid's
 * recorded history or, failing that, from a fixed number of days after publication. The caller
 * passes in the set of opened change notices, which is only read here.
 */
import { addDays, getDateFromToday } from '../../dates';
import { type Bid, type BidStatus, bidStatuses } from './data';

/** Keys of the change notices that a supplier has already opened. */
export type ReadChanges = Set<string>;

const parseTime = (date?: string) => (date ? Date.parse(date) : undefined);

/**
 * Statuses that imply a submitted bid. A new status that comes after submission must be added
 * here, or the bidding step shows as not done.
 */
const hasBid: BidStatus[] = ['BID_SUBMITTED', 'PRICE_ADJUSTMENT', 'RESULT_RELEASED', 'WON', 'LOST'];

/**
 * A bid counts as signed up through its own flag or because its status lies beyond node 30, so
 * sample bids in later statuses don't need the flag.
 */
const isSignedUp = (bid: Bid) => bid.hasSignedUp || bidStatuses[bid.status].node > 30;
const isEven = ({ oldSysNo }: Bid) => oldSysNo % 2 === 0;

/**
 * Returns whether the supplier is admitted to the tender's category. The admission has expired for one of twelve bids.
 */
export const getAdmission = ({ oldSysNo }: Bid) =>
  oldSysNo % 12 === 11
    ? { isEntry: false, note: '贵司在该招标类别下的供应商准入已于上月到期，请在电脑端重新提交准入申请后再参与投标。' }
    : { isEntry: true, note: '' };

const FILE_RELEASE = 9;
const SUBMISSION = 12;
const RESULT_RELEASE = 24;
/**
 * Prefers the time at which the bid really entered the status. Without one it estimates: a bid
 * published on 1 May gets its file release on 10 May, 9 days later.
 */
const createTimeGetter = (status: BidStatus, days: number) => (bid: Bid) =>
  bid.reached?.[status] ?? addDays(bid.publishTime, days);
export const getFileReleaseTime = createTimeGetter('FILE_RELEASED', FILE_RELEASE);
const getSubmissionTime = createTimeGetter('BID_SUBMITTED', SUBMISSION);
export const getResultReleaseTime = createTimeGetter('RESULT_RELEASED', RESULT_RELEASE);

/** Returns the progress steps of a bid as the bid services send them. */
export function getBidProgress(bid: Bid, read: ReadChanges) {
  // `reached` is the node number of the current status here, not the bid's own `reached`, which
  // holds times by status.
  const { node: reached } = bidStatuses[bid.status];
  const signUpEnd = parseTime(bid.signUpEndDate);
  const tenderEnd = parseTime(bid.tenderEndDate);
  const isOld = bid.sourceType === 'V1';

  // With `reached` at 80, a step with code 80 has arrived but not succeeded, while one with code
  // 60 has done both. The deadline fields are left out if there is no deadline. The buffer is in
  // milliseconds and turns negative once the deadline has passed.
  const step = (nodeCode: number, nodeName: string, deadline?: number) => ({
    nodeCode,
    nodeName,
    arrive: reached >= nodeCode,
    success: reached > nodeCode,
    releasTimeStamp: reached >= nodeCode ? Date.parse(bid.publishTime) : 0,
    ...(deadline && { deadLine: deadline, deadLineStamp: deadline, deadLineStampBuffer: deadline - Date.now() }),
  });
  const change = (time: string, content: string) => ({
    timeStamp: Date.parse(time),
    content,
    sysNo: 0,
    isRead: true,
  });
  /** Returns a change notice for every other bid, published a few hours after the original. */
  const correction = (node: number, released: string, content: string) => {
    // This key must stay the same between calls, because `read` is searched for it.
    const number = `${bid.bidBasicInfoNo}-${node}`;
    // 0.2 days are 4.8 hours.
    const made = change(addDays(released, 0.2), content);
    // Bids with an odd number have no correction, and one that still lies in the future is held
    // back until its time has come.
    if (!isEven(bid) || made.timeStamp > Date.now()) return [];
    // The number joins bid and node: bid 42 at node 10 gives 42010.
    return [{ ...made, sysNo: bid.oldSysNo * 1000 + node, bidChangeNo: number, isRead: read.has(number) }];
  };

  // Fields after `...step()` replace the computed ones, so the spread must come first. The tender
  // file step needs this because its code is 81 for old bids although the status node is compared
  // with 80. The opening step has code 1, which would count as arrived at once, so it is compared
  // with 120 instead.
  return [
    {
      ...step(10, '招标公告', signUpEnd),
      changeInfo: [change(bid.publishTime, '招标公告已发布'), ...correction(10, bid.publishTime, '招标公告已变更')],
    },
    {
      ...step(30, '报名', signUpEnd),
      success: isSignedUp(bid),
      hasSubmitAttachment: isSignedUp(bid),
      contactInfo: bid.contact,
      note: isSignedUp(bid) ? '' : '请在报名截止前登录电脑端填写报名信息，并上传营业执照与资质证书。',
    },
    {
      ...step(60, '资格预审'),
      releasTimeStamp: reached > 60 ? Date.parse(bid.publishTime) : 0,
      note: reached > 60 && isEven(bid) ? '安全生产许可证将于三个月内到期，请在签订合同前更新。' : '',
    },
    {
      ...step(isOld ? 81 : 80, '招标文件', tenderEnd),
      arrive: reached >= 80,
      success: reached > 80,
      releasTimeStamp: reached >= 80 ? Date.parse(bid.publishTime) : 0,
      releasTime: reached >= 80 ? bid.publishTime : 0,
      changeInfo:
        reached < 80
          ? []
          : [
              change(getFileReleaseTime(bid), '招标文件已发布'),
              ...correction(80, getFileReleaseTime(bid), '招标文件已变更'),
            ],
    },
    {
      ...step(100, '投标', tenderEnd),
      success: hasBid.includes(bid.status),
      hasSubmitAttachment: hasBid.includes(bid.status),
      changeInfo: hasBid.includes(bid.status) ? [change(getSubmissionTime(bid), '已提交投标文件')] : [],
      adjustPriceInfo: bid.status === 'PRICE_ADJUSTMENT' ? adjustments : [],
      note:
        bid.status === 'WAITING_FOR_TENDER' || bid.status === 'PRICE_ADJUSTMENT'
          ? '请在截止时间前登录电脑端提交报价，逾期视为放弃。'
          : '',
    },
    // The older system has a separate step for the opening of the bids.
    ...(isOld
      ? [{ ...step(1, '开标'), arrive: reached >= 120, success: reached >= 120, releasTimeStamp: getOpeningTime(bid) }]
      : []),
    {
      ...step(120, '招标结果'),
      success: bid.wins,
      releasTime: reached >= 120 ? bid.tenderEndDate : 0,
      changeInfo:
        reached < 120
          ? []
          : [{ ...change(getResultReleaseTime(bid), '招标结果已公布'), isRead: bid.status !== 'RESULT_RELEASED' }],
    },
  ];
}

const getOpeningTime = ({ tenderEndDate }: Bid) => Date.parse(tenderEndDate ?? getDateFromToday(21, '09:30'));

/**
 * All bids in price adjustment share this array, so it must not be changed for a single bid.
 */
const adjustments = [
  { order: 1, startAdjustPrice: true, hasAdjustPrice: true, hasAdjustAttachment: true },
  { order: 2, startAdjustPrice: true, hasAdjustPrice: false, hasAdjustAttachment: false },
];
