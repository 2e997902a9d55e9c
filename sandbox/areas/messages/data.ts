import type { Account } from '../../accounts';
import { getTimeFromNow } from '../../dates';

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

/** Provides the messages and current to-dos of one area, such as orders or contracts. */
export type NoticeSource = {
  getMessages?: (account: Account) => Notice[];
  getTodos?: (account: Account) => Todo[];
};

/** Applications by which messages and to-dos are grouped. */
export const applications = [
  { code: 'BID', name: '投标管理' },
  { code: 'CONTRACT', name: '合同管理' },
  { code: 'ORDER', name: '订单管理' },
  { code: 'CREDIT', name: '信用评价' },
  { code: 'APPROVAL', name: '审批中心' },
  { code: 'PARTNER', name: '生态应用' },
];

/** Sample messages from the applications of partner companies. */
export const partnerNotices: NoticeSource = {
  getMessages: ({ loginName }) =>
    loginName === 'supplier'
      ? [
          {
            id: 500_001,
            appCode: 'PARTNER',
            title: '保函开立成功',
            content: '您申请的投标保函已开立，可在线下载电子保函。',
            date: getTimeFromNow(-140),
            buttonTips: '查看保函',
            appKey: 'guarantee',
            appUrl: '/pages/partner.html?name=电子保函',
            mobileType: 'H5',
          },
        ]
      : [],
};
