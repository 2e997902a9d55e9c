/*
 * Turns the current status of a bid into entries for the message center. A bid yields at most one
 * message and at most one to-do, and both link to the same screen. Nothing is stored here, so the
 * entries change as soon as the status does.
 */
import { createScreenLink } from '../../commands';
import { addDays, formatToMinutes } from '../../dates';
import type { Notice, Todo } from '../messages/data';
import { type Bid, bidStatuses } from './data';
import { getFileReleaseTime, getResultReleaseTime } from './progress';

const open = (screen: string, params: object) => createScreenLink('BidManageMiniApp', { screen, params });

/**
 * Creates the link that opens a bid in the app. Bids of the older bidding site have no detail screen, so their links
 * open the list.
 */
const linkTo = ({ bidBasicInfoNo, oldSysNo, sourceType, status }: Bid) =>
  sourceType === 'ZHAOCAI'
    ? open('BidListScreen', { status: bidStatuses[status].label })
    : open('BidDetailScreen', {
        items: [
          { bizTenderCode: bidBasicInfoNo, dataSource: sourceType, tenderId: bidBasicInfoNo, oldSysNo, bidBasicInfoNo },
        ],
      });

/**
 * The parts of a message that depend on the status. `createBidMessages` adds the rest.
 */
type Text = Pick<Notice, 'title' | 'content' | 'date'>;

/**
 * Returns undefined for statuses without news. A result that is still to be signed for is one of
 * them, so no message gives away the outcome.
 */
function getNewsText(bid: Bid): Text | undefined {
  const { status, title, orgName, tenderEndDate } = bid;
  // Dated five days before the deadline. A sample bid with its deadline in four days thus has a
  // reminder from yesterday.
  if (status === 'WAITING_FOR_TENDER' && tenderEndDate) {
    return {
      title: '投标截止提醒',
      content: `“${title}”将于${formatToMinutes(tenderEndDate)}截止投标，请尽快提交投标文件。`,
      date: addDays(tenderEndDate, -5),
    };
  }
  if (status === 'FILE_RELEASED') {
    return {
      title: '招标文件已发布',
      content: `${orgName}发布了“${title}”的招标文件。`,
      date: getFileReleaseTime(bid),
    };
  }
  if (status === 'WON' || status === 'LOST') {
    return {
      title: '招标结果通知',
      content: `“${title}”的招标结果：${bidStatuses[status].label}。`,
      date: getResultReleaseTime(bid),
    };
  }
}

export function createBidMessages(bid: Bid): Notice[] {
  const news = getNewsText(bid);
  return news ? [{ id: bid.oldSysNo, appCode: 'BID', ...news, buttonTips: '查看标讯', appUrl: linkTo(bid) }] : [];
}

/** Creates the to-dos of a bid: lowering the price, and signing for the result. */
export function createBidTodos(bid: Bid): Todo[] {
  const { oldSysNo: id, orgName, title, status, tenderEndDate } = bid;
  const task = { id, appCode: 'BID', appUrl: linkTo(bid) };
  // Without a deadline there is no date to show, and the check of the step below then returns an
  // empty list.
  if (status === 'PRICE_ADJUSTMENT' && tenderEndDate) {
    const content = `“${title}”发起第2轮调价，请在${formatToMinutes(tenderEndDate)}前提交最新报价。`;
    const date = addDays(tenderEndDate, -4);
    return [{ ...task, title: '调价待确认', content, date, status: 'TODO', buttonTips: '去报价' }];
  }
  // Released, won and lost bids share this step. The to-do therefore stays in the list after
  // signing, but as done and with a different button.
  if (bidStatuses[status].node !== bidStatuses.RESULT_RELEASED.node) return [];
  const isOpen = status === 'RESULT_RELEASED';
  return [
    {
      ...task,
      title: '招标结果待签收',
      content: `${orgName}公布了“${title}”的招标结果，请在3个工作日内签收。`,
      date: getResultReleaseTime(bid),
      status: isOpen ? 'TODO' : 'DONE',
      buttonTips: isOpen ? '去签收' : '查看详情',
    },
  ];
}
