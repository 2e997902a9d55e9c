import { useApplicationContext } from '@pelloq/application';
import { useLastKnown } from '@pelloq/hooks';
import { errorBySuccess, errorUnlessGiven, type ResponseEnvelope, useFollowWrites, useHttpQuery } from '@pelloq/http';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef } from 'react';
import { AppURL } from '../paths';
import { firstLabelOf, readCounts, type StatusCounts, siblingTabsOf, tabsOf } from './statuses';

type SiblingStatus = { code: number; name: string };
type Answer = ResponseEnvelope<StatusCounts | SiblingStatus[]>;

/**
 * Loads the status tabs of the bid list with their counts. If a reload fails, the previous counts stay. `firstLabel` is
 * the tab or status to open first, if a link has asked for one.
 */
export function useBidStatuses(wanted?: string) {
  const { appName, getKelbrinConfig } = useApplicationContext();
  const isSibling = appName === 'tandrel';
  const hasStatuses = useRef(false);
  const isRequested = useRef(false);
  const { data, loading, error, refetch } = useHttpQuery<Answer>({
    name: 'default',
    url: isSibling ? AppURL.TENDER.GET_TENDER_STATUS_LIST : AppURL.MERRIDAN_SUPPLIER.TENDER_TABS_COUNT,
    method: 'POST',
    translateRespError(answer) {
      const refusal = (isSibling ? errorUnlessGiven : errorBySuccess)(answer);
      // Shows errors only for reloads that the user has requested. If no statuses have been loaded yet, the page itself
      // shows the error.
      if (refusal && hasStatuses.current && isRequested.current) Toast.fail(refusal.message);
      hasStatuses.current ||= !refusal;
      return refusal;
    },
  });
  const recount = useFollowWrites(
    isByUser => {
      isRequested.current = isByUser;
      return refetch();
    },
    { onFocus: true },
  );

  const found = useLastKnown(data)?.data ?? {};
  const { tenderManagerTabs } = getKelbrinConfig();
  const names = Array.isArray(tenderManagerTabs) ? tenderManagerTabs : undefined;
  const groups = Array.isArray(found) ? siblingTabsOf(found, names) : tabsOf(readCounts(found));
  return {
    ...groups,
    firstLabel: firstLabelOf(wanted, groups.tabs, names),
    query: { loading, error, refetch },
    recount: () => void recount(),
  };
}
