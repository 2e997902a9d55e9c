import { openScreen } from '../../commands';
import { formatTime } from '../../dates';
import type { NoticeSource, Todo } from '../messages/data';
import type { Instance } from './instances';
import { type Approvals, Search } from './store';

/** What waits for somebody's approval, and what has been decided. */
export const approvalNotices = (approvals: Approvals): NoticeSource => ({
  todosOf({ user }) {
    const waiting = approvals.list(user.userId, Search.TO_DO);
    const handled = approvals.list(user.userId, Search.HANDLED).filter(instance => !waiting.includes(instance));
    return [...waiting.map(each => describe(each, 'TODO')), ...handled.map(each => describe(each, 'DONE'))];
  },
});

const describe = ({ id, title, from, startTime }: Instance, status: Todo['status']): Todo => ({
  id: Number(id),
  appCode: 'APPROVAL',
  title: '申请待审批',
  content: `${from.name}发起了“${title}”，请审批。`,
  date: formatTime(startTime),
  status,
  buttonTips: status === 'TODO' ? '去审批' : '查看审批',
  appUrl: openScreen('AuditCenterMiniApp', {
    screen: 'ApprovalDetailScreen',
    params: { processInstanceId: id, searchType: status === 'TODO' ? Search.TO_DO : Search.HANDLED },
  }),
});
