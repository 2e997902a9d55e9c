import { CardList } from '@pelloq/business/card-list';
import { announceWrite } from '@pelloq/http';
import { useOrderRefresh } from '../answer/useOrderRefresh';
import { AppURL } from '../paths';
import type { PelloqOrderRecord } from '../records';
import { PelloqOrderCard } from './OrderCard';
import { OrderStatusTabs } from './OrderStatusTabs';
import { useOrderPages } from './useOrderPages';
import { usePelloqOrderTabs } from './usePelloqOrderTabs';

type PelloqOrderListProps = { keywords: string; onOpen: (orderNo: string) => void };

/** The platform's own orders. */
export function PelloqOrderList({ keywords, onOpen }: PelloqOrderListProps) {
  const statuses = usePelloqOrderTabs(keywords);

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

  return (
    <CardList
      {...pager}
      // The counts and the other tabs are as old as these rows.
      refresh={async () => {
        announceWrite();
        emitOrderRefresh();
      }}
      idOf={({ orderNo }) => orderNo}
      renderItem={({ item }) => (
        <PelloqOrderCard order={item} isReloading={pager.refreshing} onPress={() => onOpen(item.orderNo)} />
      )}
    />
  );
}
