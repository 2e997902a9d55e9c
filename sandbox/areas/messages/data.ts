import type { Account } from '../../accounts';
import { minutesFromNow } from '../../dates';

export type Notice = {
  id: number;
  appCode: string;
  title: string;
  content: string;
  date: string;
  buttonTips?: string;
  appUrl?: string;
  appKey?: string;
  mobileType?: string;
};
export type Message = Notice & { status: 'UN_READ' | 'READ' };
export type Todo = Notice & { status: 'TODO' | 'DONE' };

/** What an area's records tell somebody, and what they ask for at the moment. */
export type NoticeSource = {
  messagesOf?: (account: Account) => Notice[];
  todosOf?: (account: Account) => Todo[];
};

/** The applications that messages and to-dos are sorted by. */
export const applications = [
  { code: 'BID', name: '投标管理' },
  { code: 'CONTRACT', name: '合同管理' },
  { code: 'ORDER', name: '订单管理' },
  { code: 'CREDIT', name: '信用评价' },
  { code: 'APPROVAL', name: '审批中心' },
  { code: 'PARTNER', name: '生态应用' },
];

/** Partner companies keep their records themselves. */
export const partnerNotices: NoticeSource = {
  messagesOf: ({ loginName }) =>
    loginName === 'supplier'
      ? [
          {
            id: 500_001,
            appCode: 'PARTNER',
            title: '保函开立成功',
            content: '您申请的投标保函已开立，可在线下载电子保函。',
            date: minutesFromNow(-140),
            buttonTips: '查看保函',
            appKey: 'guarantee',
            appUrl: '/pages/partner.html?name=电子保函',
            mobileType: 'H5',
          },
        ]
      : [],
};
