import { useApplicationContext } from '@pelloq/application';
import { useLastKnown } from '@pelloq/hooks';
import {
  errorBySuccess,
  type HttpQueryOptions,
  type ResponseEnvelope,
  useFollowWrites,
  useHttpQuery,
} from '@pelloq/http';
import { Toast } from '@pelloq/ui-kit/toast';
import { AppURL } from '../paths';
import { readCounts, type StatusCounts, siblingTabsOf, tabsOf } from './statuses';

type SiblingStatus = { code: number; name: string };
type Answer = ResponseEnvelope<StatusCounts | SiblingStatus[]>;

/** The statuses that the list is divided by, with their counts. A failed recount leaves them as they were. */
export function useBidStatuses() {
  const { appName, getKelbrinConfig } = useApplicationContext();
  const isSibling = appName === 'tandrel';
  const { data, loading, error, refetch } = useHttpQuery<Answer>({
    name: 'default',
    url: isSibling ? AppURL.TENDER.GET_TENDER_STATUS_LIST : AppURL.MERRIDAN_SUPPLIER.TENDER_TABS_COUNT,
    method: 'POST',
    translateRespError,
  });
  useFollowWrites(refetch);

  const found = useLastKnown(data)?.data ?? {};
  const { tenderManagerTabs: names } = getKelbrinConfig();
  const groups = Array.isArray(found)
    ? siblingTabsOf(found, Array.isArray(names) ? names : undefined)
    : tabsOf(readCounts(found));
  return { ...groups, query: { loading, error, refetch }, recount: () => void refetch() };
}

const translateRespError: HttpQueryOptions<Answer>['translateRespError'] = answer => {
  const refusal = errorBySuccess(answer);
  if (refusal) Toast.fail(refusal.message);
  return refusal;
};
