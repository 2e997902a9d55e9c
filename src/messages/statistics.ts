import { useLastDefinedValue } from '@pelloq/hooks';
import { getFailureOrNoDataError, type ResponseEnvelope, useHttpQuery, useReloadAfterWrites } from '@pelloq/http';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useEffect, useEffectEvent } from 'react';
import { AppURL } from '../constants';
import { EMITTER_MESSAGE_COUNT } from './events';
import { type NoticeCounts, useMessageContext } from './MessageContext';

/** Number of notices from one application, such as orders. A response contains either to-do counts or unread counts. */
type Application = { appCode: string; appCodeMessage: string; todoCount?: number; unReadCount?: number };

export type TodoStatistics = { todoCount?: number; appStatisticsList?: Application[] };
export type MessageStatistics = { allUnReadCount?: number; appStatisticsList?: Application[] };

type StatisticsOptions = {
  /** Whether to load the counts only on a refresh, and not on mount. */
  lazy?: boolean;
};

/** Loads the to-do counts. Each component that uses this hook sends its own request. */
export function useTodoStatistics({ lazy }: StatisticsOptions = {}) {
  const { setTodoCounts } = useMessageContext();
  const query = useStatistics<TodoStatistics>(AppURL.HOME.APP_STATISTICS, lazy);
  const data = query.data?.data ?? undefined;
  useCounts(data, data?.todoCount, 'todoCount', setTodoCounts);

  return {
    appStatisticsQuery: query,
    appStatisticsData: data,
    refreshAppStatistics: query.refetch,
  };
}

export function useMessageStatistics({ lazy }: StatisticsOptions = {}) {
  const { setMessageCounts } = useMessageContext();
  const query = useStatistics<MessageStatistics>(AppURL.HOME.MESSAGE_STATISTICS, lazy);
  const data = query.data?.data ?? undefined;
  useCounts(data, data?.allUnReadCount, 'unReadCount', setMessageCounts);

  return {
    messageStatisticsQuery: query,
    messageStatisticsData: data,
    refreshMessageStatistics: query.refetch,
  };
}

/**
 * Loads the to-do and message counts and sends their sum to the main screen's badge. With `refetchOnFocus` it reloads
 * them after changes and when the user returns to the screen.
 */
export function useTodoMessageStatistics(refetchOnFocus = true) {
  const statistics = useBothStatistics();
  useReloadAfterWrites(() => refetchOnFocus && statistics.refreshBoth(), { onFocus: refetchOnFocus });
  return statistics;
}

/**
 * Reloads the counts after the user has changed something. Sends separate requests, because the message screen returns
 * to its first tab after each response to its own requests.
 */
export function useAutoRefreshMessageCounts() {
  useReloadAfterWrites(useBothStatistics({ lazy: true }).refreshBoth);
}

function useBothStatistics(options?: StatisticsOptions) {
  const todos = useTodoStatistics(options);
  const messages = useMessageStatistics(options);

  const { emit } = useEmitter(EMITTER_MESSAGE_COUNT);
  const todoCount = todos.appStatisticsData?.todoCount;
  const unreadCount = messages.messageStatisticsData?.allUnReadCount;
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to emit after each response, even with equal counts
  useEffect(() => {
    if (todoCount !== undefined && unreadCount !== undefined) emit(todoCount + unreadCount);
  }, [todos.appStatisticsData, messages.messageStatisticsData]);

  const refreshBoth = () => {
    todos.refreshAppStatistics();
    messages.refreshMessageStatistics();
  };
  return { ...todos, ...messages, refreshBoth };
}

function useStatistics<Statistics>(url: string, lazy?: boolean) {
  const query = useHttpQuery<ResponseEnvelope<Statistics>>({
    name: 'quarn',
    url,
    lazy,
    translateRespError: response => (response.data?.data ? undefined : getFailureOrNoDataError(response)),
  });
  return { ...query, data: useLastDefinedValue(query.data) };
}

/** Copies the counts of each new response into the message context, if there is one. */
function useCounts(
  statistics: { appStatisticsList?: Application[] } | undefined,
  total = 0,
  count: 'todoCount' | 'unReadCount',
  setCounts: ((counts: NoticeCounts) => void) | undefined,
) {
  const updateContext = useEffectEvent((apps?: Application[]) =>
    setCounts?.({
      applications: Array.isArray(apps)
        ? Object.fromEntries(apps.map(app => [app.appCode, app[count] ?? 0]))
        : undefined,
      total,
    }),
  );
  useEffect(() => {
    if (statistics) updateContext(statistics.appStatisticsList);
  }, [statistics]);
}
