import { CardList } from '@pelloq/records/card-list';
import { userRecord } from '@pelloq/records/user-record';
import { withLoaded } from '@pelloq/records/with-loaded';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useOrderRefresh } from '../answer/useOrderRefresh';
import { AppURL } from '../paths';
import type { PelloqOrderRecord } from '../records';
import { PelloqOrderCard } from './OrderCard';
import { OrderStatusTabs } from './OrderStatusTabs';
import { useOrderPages } from './useOrderPages';
import { usePelloqOrderTabs } from './usePelloqOrderTabs';

const PULLED_DOWN = 'ORDERS_PULLED_DOWN';

type PelloqOrderListProps = { keywords: string; onOpen: (orderNo: string) => void };

/** The platform's own orders. */
export const PelloqOrderList = withLoaded(userRecord, PelloqOrders);

function PelloqOrders({ keywords, onOpen }: PelloqOrderListProps) {
  const statuses = usePelloqOrderTabs(keywords);
  useEmitter(PULLED_DOWN, statuses.query.refetch);

  return (
    <OrderStatusTabs
      {...statuses}
      renderPage={({ value }) => <PelloqOrderTabPage orderStatus={value} keywords={keywords} onOpen={onOpen} />}
    />
  );
}

function PelloqOrderTabPage({ orderStatus, keywords, onOpen }: PelloqOrderListProps & { orderStatus: string }) {
  const pager = useOrderPages<PelloqOrderRecord>({
    name: 'hovane',
    url: AppURL.MODULE_ORDER_PELLOQ.LIST,
    status: orderStatus,
    keywords,
  });
  const { emitOrderRefresh } = useOrderRefresh();
  const { emit: emitPull } = useEmitter(PULLED_DOWN, pager.renew);

  return (
    <CardList
      {...pager}
      // The counts and the other tabs are as old as these rows.
      refresh={async () => {
        emitPull();
        emitOrderRefresh();
      }}
      idOf={({ orderNo }) => orderNo}
      renderItem={({ item }) => <PelloqOrderCard order={item} onPress={() => onOpen(item.orderNo)} />}
    />
  );
}
