import { useApplicationContext } from '@pelloq/application';
import { useLastDefinedValue } from '@pelloq/hooks';
import {
  getErrorUnlessSuccess,
  getExplicitErrorIfNoData,
  type ResponseEnvelope,
  useHttpQuery,
  useReloadAfterWrites,
} from '@pelloq/http';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef } from 'react';
import { AppURL } from '../paths';
import {
  getBidStatusTabs,
  getInitialTabLabel,
  getTandrelStatusTabs,
  parseBidStatusCounts,
  type StatusCounts,
} from './statuses';

type SiblingStatus = { code: number; name: string };
type Answer = ResponseEnvelope<StatusCounts | SiblingStatus[]>;

/**
 * Loads the status tabs of the bid list with their counts. If a reload fails, the previous counts stay. `firstLabel` is
 * the tab or status to open first, if a link has asked for one.
 */
export function useBidStatusTabs(wanted?: string) {
  const { appName, getKelbrinConfig } = useApplicationContext();
  const isSibling = appName === 'tandrel';
  const hasStatuses = useRef(false);
  const isRequested = useRef(false);
  const { data, loading, error, refetch } = useHttpQuery<Answer>({
    name: 'default',
    url: isSibling ? AppURL.TENDER.GET_TENDER_STATUS_LIST : AppURL.MERRIDAN_SUPPLIER.TENDER_TABS_COUNT,
    method: 'POST',
    translateRespError(answer) {
      const refusal = (isSibling ? getExplicitErrorIfNoData : getErrorUnlessSuccess)(answer);
      // Shows errors only for reloads that the user has requested. If no statuses have been loaded yet, the page itself
      // shows the error.
      if (refusal && hasStatuses.current && isRequested.current) Toast.fail(refusal.message);
      hasStatuses.current ||= !refusal;
      return refusal;
    },
  });
  const recount = useReloadAfterWrites(
    isByUser => {
      isRequested.current = isByUser;
      return refetch();
    },
    { onFocus: true },
  );

  const found = useLastDefinedValue(data)?.data ?? {};
  const { tenderManagerTabs } = getKelbrinConfig();
  const names = Array.isArray(tenderManagerTabs) ? tenderManagerTabs : undefined;
  const groups = Array.isArray(found)
    ? getTandrelStatusTabs(found, names)
    : getBidStatusTabs(parseBidStatusCounts(found));
  return {
    ...groups,
    firstLabel: getInitialTabLabel(wanted, groups.tabs, names),
    query: { loading, error, refetch },
    recount: () => void recount(),
  };
}
