import { useLastKnown } from '@pelloq/hooks';
import { errorWithoutData, type ResponseEnvelope, useFollowWrites, useHttpQuery } from '@pelloq/http';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useEffect, useEffectEvent } from 'react';
import { AppURL } from '../constants';
import { EMITTER_MESSAGE_COUNT } from './events';
import { type Counts, useMessageContext } from './MessageContext';

/** Of its two counts, each service tells its own. */
type Application = { appCode: string; appCodeMessage: string; todoCount?: number; unReadCount?: number };

export type TodoStatistics = { todoCount?: number; appStatisticsList?: Application[] };
export type MessageStatistics = { allUnReadCount?: number; appStatisticsList?: Application[] };

type Asking = {
  /** Waits for the first refresh. */
  lazy?: boolean;
};

/** Each use asks for itself. */
export function useTodoStatistics({ lazy }: Asking = {}) {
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

export function useMessageStatistics({ lazy }: Asking = {}) {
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

/** Both statistics, and their sum for the main screen's badge. Unless told not to, they follow what changes them. */
export function useTodoMessageStatistics(refetchOnFocus = true) {
  const statistics = useBothStatistics();
  useFollowWrites(() => refetchOnFocus && statistics.refreshBoth(), { onFocus: refetchOnFocus });
  return statistics;
}

/**
 * Counts anew once the user is back from where something was done. The answers are kept apart from the message screen's
 * own, which take the user back to the first tab.
 */
export function useRecountAfterWrites() {
  useFollowWrites(useBothStatistics({ lazy: true }).refreshBoth);
}

function useBothStatistics(asking?: Asking) {
  const todos = useTodoStatistics(asking);
  const messages = useMessageStatistics(asking);

  const { emit } = useEmitter(EMITTER_MESSAGE_COUNT);
  const todoCount = todos.appStatisticsData?.todoCount;
  const unreadCount = messages.messageStatisticsData?.allUnReadCount;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told with each answer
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
    translateRespError: answer => (answer.data?.data ? undefined : errorWithoutData(answer)),
  });
  return { ...query, data: useLastKnown(query.data) };
}

/** Puts the numbers of each new answer into the message context, where there is one. */
function useCounts(
  answer: { appStatisticsList?: Application[] } | undefined,
  total = 0,
  count: 'todoCount' | 'unReadCount',
  setCounts: ((counts: Counts) => void) | undefined,
) {
  const put = useEffectEvent((apps?: Application[]) =>
    setCounts?.({
      applications: Array.isArray(apps)
        ? Object.fromEntries(apps.map(app => [app.appCode, app[count] ?? 0]))
        : undefined,
      total,
    }),
  );
  useEffect(() => {
    if (answer) put(answer.appStatisticsList);
  }, [answer]);
}
