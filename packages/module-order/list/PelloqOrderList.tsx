/*
 * Shows the Pelloq orders in status tabs, each with its own paged list. The keywords go both to
 * the query for the tabs' counts and to the lists, so that the two describe the same search.
 * Counts and lists are loaded separately and are tied together by an event when the user pulls
 * down a list.
 */
import { CardList } from '@pelloq/records/card-list';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useOrderRefresh } from '../answer/useOrderRefresh';
import { AppURL } from '../paths';
import type { PelloqOrderRecord } from '../records';
import { PelloqOrderCard } from './OrderCard';
import { OrderStatusTabs } from './OrderStatusTabs';
import { usePagedOrders } from './usePagedOrders';
import { usePelloqOrderTabs } from './usePelloqOrderTabs';

/**
 * Sent by the tab page that is pulled down. `PelloqOrders` reacts by refetching the counts, and
 * the tab pages by reloading their lists.
 */
const PULL_TO_REFRESH = 'ORDERS_PULLED_DOWN';

type PelloqOrderListProps = { keywords: string; onOpen: (orderNo: string) => void };

/** List of the orders that were placed on this platform, and not through the external Qintara channel. */
export const PelloqOrderList = withSharedData(signedInUser, PelloqOrders);

function PelloqOrders({ keywords, onOpen }: PelloqOrderListProps) {
  const statuses = usePelloqOrderTabs(keywords);
  useEmitter(PULL_TO_REFRESH, statuses.query.refetch);

  return (
    <OrderStatusTabs
      {...statuses}
      renderPage={({ value }) => <PelloqOrderTabPage orderStatus={value} keywords={keywords} onOpen={onOpen} />}
    />
  );
}

function PelloqOrderTabPage({ orderStatus, keywords, onOpen }: PelloqOrderListProps & { orderStatus: string }) {
  const pager = usePagedOrders<PelloqOrderRecord>({
    name: 'hovane',
    url: AppURL.MODULE_ORDER_PELLOQ.LIST,
    status: orderStatus,
    keywords,
  });
  const { emitOrderRefresh } = useOrderRefresh();
  const { emit: emitPull } = useEmitter(PULL_TO_REFRESH, pager.reloadAllPages);

  // `refresh` must come after the spread, because it replaces the pager's own.
  return (
    <CardList
      {...pager}
      // Pulling down the list also reloads the status counts and the lists of the other tabs.
      refresh={async () => {
        // This page listens to the event as well, so its own list needs no separate reload.
        // Neither call is awaited: the promise resolves without waiting for the reloads.
        emitPull();
        emitOrderRefresh();
      }}
      getId={({ orderNo }) => orderNo}
      renderItem={({ item }) => <PelloqOrderCard order={item} onPress={() => onOpen(item.orderNo)} />}
    />
  );
}
