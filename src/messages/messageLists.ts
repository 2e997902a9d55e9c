import { createResponseCodeCheck, getDataOrThrow, useHttpClient, useRecordList } from '@pelloq/http';
import { Strings } from '@pelloq/look';
import { toWriteRequest } from '@pelloq/records/write';
import { AppURL } from '../constants';
import { useMessageStatistics, useTodoStatistics } from './statistics';

export type TodoRecord = {
  /** Key of the partner app, if opening it requires a single sign-on ticket. */
  appKey?: string;
  appUrl?: string;
  mobileType?: string;
  title: string;
  content: string;
  date: number | string;
  buttonTips?: string;
};

export type MessageRecord = TodoRecord & { id: number; appCode: string; status: 'UN_READ' | 'READ' };

type Filter = {
  /** Code of the application that has sent the notices, such as the one for orders. Omit it to list all notices. */
  appCode?: string;
  status?: 'TODO' | 'DONE';
};

const failed = '操作失败';

type NoticeOptions = { recount: () => void; onFocus?: boolean };

function useNotices<Row>(url: string, { appCode, status }: Filter, { recount, onFocus }: NoticeOptions) {
  return useRecordList<Row>({
    name: 'quarn',
    url,
    onFocus,
    getParam: () => ({ appCode: appCode ?? null, status: status ?? null }),
    translateRespError: createResponseCodeCheck(200, Strings.operationError),
    // Reloads the counts together with the list, except after the first load, when they have just been loaded.
    onComplete: before => before.total !== undefined && recount(),
  }).pager;
}

/**
 * Whether a list can use the notice counts that the message screen has just loaded. Only the list of all applications
 * opens together with the screen. The others open later and load the counts again.
 */
const hasFreshCounts = ({ appCode }: Filter) => appCode === undefined;

export function useMessageList(filter: Filter) {
  const { refreshMessageStatistics } = useMessageStatistics({ lazy: hasFreshCounts(filter) });
  return { pager: useNotices<MessageRecord>(AppURL.HOME.MESSAGE_LIST, filter, { recount: refreshMessageStatistics }) };
}

export function useTodoList(filter: Filter) {
  const { refreshAppStatistics } = useTodoStatistics({ lazy: hasFreshCounts(filter) });
  const recount = () => filter.status === 'TODO' && refreshAppStatistics();
  return { pager: useNotices<TodoRecord>(AppURL.HOME.APP_LIST, filter, { recount, onFocus: true }) };
}

export function useMessageRead() {
  const read = useHttpClient(toWriteRequest({ name: 'quarn', url: AppURL.HOME.MESSAGE_READ }));
  const readAll = useHttpClient(toWriteRequest({ name: 'quarn', url: AppURL.HOME.MESSAGE_READALL }));

  return {
    requestRead: async (ids: string[]) => getDataOrThrow((await read({ data: ids })).data, failed),
    requestReadAll: async (appCode: string | null) =>
      getDataOrThrow((await readAll({ data: { param: { appCode } } })).data, failed),
  };
}
