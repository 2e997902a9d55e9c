import { type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { AppURL } from '../constants';
import { EMITTER_MESSAGE_COUNT } from './events';
import { type Counts, useMessageContext } from './MessageContext';

type Application = { appCode: string; appCodeMessage: string };

export type TodoStatistics = { todoCount: number; appStatisticsList?: (Application & { todoCount: number })[] };
export type MessageStatistics = {
  allUnReadCount: number;
  appStatisticsList?: (Application & { unReadCount: number })[];
};

/** Each use asks for itself; `lazy` waits for the first refresh. */
export function useTodoStatistics(lazy = false) {
  const { setTodoCounts } = useMessageContext();
  const { data, refetch } = useStatistics<TodoStatistics>(AppURL.HOME.APP_STATISTICS, lazy);

  const list = data?.appStatisticsList;
  useEffect(() => {
    if (list) setTodoCounts?.(toCounts(list, app => app.todoCount));
  }, [list, setTodoCounts]);

  return { appStatisticsData: data, refreshAppStatistics: refetch };
}

export function useMessageStatistics(lazy = false) {
  const { setMessageCounts } = useMessageContext();
  const { data, refetch } = useStatistics<MessageStatistics>(AppURL.HOME.MESSAGE_STATISTICS, lazy);

  const list = data?.appStatisticsList;
  useEffect(() => {
    if (list) setMessageCounts?.(toCounts(list, app => app.unReadCount));
  }, [list, setMessageCounts]);

  return { messageStatisticsData: data, refreshMessageStatistics: refetch };
}

/** Both statistics, and their sum for the main screen's badge. */
export function useTodoMessageStatistics(refetchOnFocus = true) {
  const { appStatisticsData, refreshAppStatistics } = useTodoStatistics();
  const { messageStatisticsData, refreshMessageStatistics } = useMessageStatistics();

  useFocusEffect(
    // By hand: the effect runs anew with each other function.
    useCallback(() => {
      if (!refetchOnFocus) return;
      refreshAppStatistics();
      refreshMessageStatistics();
    }, [refetchOnFocus, refreshAppStatistics, refreshMessageStatistics]),
  );

  const { emit } = useEmitter(EMITTER_MESSAGE_COUNT);
  // biome-ignore lint/correctness/useExhaustiveDependencies: told with each answer
  useEffect(() => {
    if (appStatisticsData && messageStatisticsData) {
      emit(appStatisticsData.todoCount + messageStatisticsData.allUnReadCount);
    }
  }, [appStatisticsData, messageStatisticsData]);

  return { appStatisticsData, messageStatisticsData, refreshAppStatistics, refreshMessageStatistics };
}

function useStatistics<Statistics>(url: string, lazy: boolean) {
  const { data, refetch } = useHttpQuery<ResponseEnvelope<Statistics>>({ name: 'quarn', url, lazy });
  return { data: data?.data ?? undefined, refetch };
}

function toCounts<App extends Application>(applications: App[], countOf: (app: App) => number): Counts {
  return Object.fromEntries(applications.map(app => [app.appCode, countOf(app)]));
}
