/*
 * Turns a user's approvals into to-do entries. The store's open and handled lists are merged so
 * that an approval appears once, and its status and whether the app can show it decide the
 * wording, the button and the link.
 */
import { createScreenLink } from '../../commands';
import { formatTime } from '../../dates';
import type { NoticeSource, Todo } from '../messages/data';
import type { Instance } from './instances';
import { type Approvals, Search } from './store';

/** Creates the to-dos for a user's open and completed approvals. */
export const createApprovalNotices = (approvals: Approvals): NoticeSource => ({
  getTodos({ user }) {
    const waiting = approvals.list(user.userId, Search.TO_DO);
    // An approval can be in both lists, for example when the user decided at one node and has an
    // open task at a later one. It then counts as open only. Comparing by identity works because
    // both lists are filtered from the same array.
    const handled = approvals.list(user.userId, Search.HANDLED).filter(instance => !waiting.includes(instance));
    return [...waiting.map(each => describe(each, 'TODO')), ...handled.map(each => describe(each, 'DONE'))];
  },
});

function describe({ id, title, from, startTime, source, isCompatibleNode }: Instance, status: Todo['status']): Todo {
  // Most approvals from the older system can't be displayed in the app.
  const isShown = source !== 1 || isCompatibleNode;
  return {
    id: Number(id),
    appCode: 'APPROVAL',
    title: '申请待审批',
    content: `${from.name}发起了“${title}”，请${isShown ? '' : '在电脑端'}审批。`,
    date: formatTime(startTime),
    status,
    buttonTips: status === 'TODO' ? '去审批' : '查看审批',
    appUrl: isShown
      ? createScreenLink('AuditCenterMiniApp', {
          screen: 'ApprovalDetailScreen',
          params: { processInstanceId: id, searchType: status === 'TODO' ? Search.TO_DO : Search.HANDLED },
        })
      : undefined,
  };
}
