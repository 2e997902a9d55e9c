import type { MessageStatistics, TodoStatistics } from './statistics';

/** Summary cards at the top of the message screen. */
export type MessageCardKey = 'pending' | 'done' | 'warning' | 'message';

export type MessageSubTab = { key: string; title: string; count: number };

export const CATEGORY_ALL = 'CATEGORY_ALL';

export function onCountConvert(count?: number) {
  if (!count) return 0;
  return count > 99 ? '99+' : count;
}

/** Returns a tab with all notices, followed by one tab for each application in the service's response. */
export function getMessageTabs(
  card: MessageCardKey,
  todos: TodoStatistics | undefined,
  messages: MessageStatistics | undefined,
): MessageSubTab[] {
  if (card === 'warning') return [{ key: CATEGORY_ALL, title: '全部', count: 0 }];
  const applications = card === 'message' ? messages?.appStatisticsList : todos?.appStatisticsList;
  if (!Array.isArray(applications) || applications.length === 0) return [];

  const tabs = applications.map(({ appCode, appCodeMessage, unReadCount = 0, todoCount = 0 }) => ({
    key: appCode,
    title: appCodeMessage,
    count: card === 'message' ? unReadCount : card === 'pending' ? todoCount : 0,
  }));
  return [{ key: CATEGORY_ALL, title: '全部', count: tabs.reduce((sum, tab) => sum + tab.count, 0) }, ...tabs];
}
