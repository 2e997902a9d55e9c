import { openScreen } from '../../commands';
import { daysAfter, toMinute } from '../../dates';
import type { Notice, Todo } from '../messages/data';
import { type Bid, bidStatuses } from './data';
import { fileReleaseOf, resultReleaseOf } from './progress';

const open = (screen: string, params: object) => openScreen('BidManageMiniApp', { screen, params });

/** Tenders of the older bidding site have no page in the app, only their row in the list. */
const linkTo = ({ bidBasicInfoNo, oldSysNo, sourceType, status }: Bid) =>
  sourceType === 'ZHAOCAI'
    ? open('BidListScreen', { status: bidStatuses[status].label })
    : open('BidDetailScreen', {
        items: [
          { bizTenderCode: bidBasicInfoNo, dataSource: sourceType, tenderId: bidBasicInfoNo, oldSysNo, bidBasicInfoNo },
        ],
      });

type Text = Pick<Notice, 'title' | 'content' | 'date'>;

function newsOf(bid: Bid): Text | undefined {
  const { status, title, orgName, tenderEndDate } = bid;
  if (status === 'WAITING_FOR_TENDER' && tenderEndDate) {
    return {
      title: '投标截止提醒',
      content: `“${title}”将于${toMinute(tenderEndDate)}截止投标，请尽快提交投标文件。`,
      date: daysAfter(tenderEndDate, -5),
    };
  }
  if (status === 'FILE_RELEASED') {
    return { title: '招标文件已发布', content: `${orgName}发布了“${title}”的招标文件。`, date: fileReleaseOf(bid) };
  }
  if (status === 'WON' || status === 'LOST') {
    return {
      title: '招标结果通知',
      content: `“${title}”的招标结果：${bidStatuses[status].label}。`,
      date: resultReleaseOf(bid),
    };
  }
}

export function messageFor(bid: Bid): Notice[] {
  const news = newsOf(bid);
  return news ? [{ id: bid.oldSysNo, appCode: 'BID', ...news, buttonTips: '查看标讯', appUrl: linkTo(bid) }] : [];
}

/** The purchaser asks for a lower price or for a signature. */
export function todoFor(bid: Bid): Todo[] {
  const { oldSysNo: id, orgName, title, status, tenderEndDate } = bid;
  const task = { id, appCode: 'BID', appUrl: linkTo(bid) };
  if (status === 'PRICE_ADJUSTMENT' && tenderEndDate) {
    const content = `“${title}”发起第2轮调价，请在${toMinute(tenderEndDate)}前提交最新报价。`;
    const date = daysAfter(tenderEndDate, -4);
    return [{ ...task, title: '调价待确认', content, date, status: 'TODO', buttonTips: '去报价' }];
  }
  if (bidStatuses[status].node !== bidStatuses.RESULT_RELEASED.node) return [];
  const isOpen = status === 'RESULT_RELEASED';
  return [
    {
      ...task,
      title: '招标结果待签收',
      content: `${orgName}公布了“${title}”的招标结果，请在3个工作日内签收。`,
      date: resultReleaseOf(bid),
      status: isOpen ? 'TODO' : 'DONE',
      buttonTips: isOpen ? '去签收' : '查看详情',
    },
  ];
}
