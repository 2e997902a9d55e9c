import { useOrderRefresh } from '../answer/useOrderRefresh';
import { AppURL } from '../paths';
import type { PelloqOrderRecord } from '../records';
import { OrderRows } from './OrderRows';
import { PelloqOrderCard } from './PelloqOrderCard';
import { useOrderPages } from './useOrderPages';

type PelloqOrderTabPageProps = { orderStatus: string; keywords: string; onOpen: (orderNo: string) => void };

export function PelloqOrderTabPage({ orderStatus, keywords, onOpen }: PelloqOrderTabPageProps) {
  const pager = useOrderPages<PelloqOrderRecord>({
    name: 'hovane',
    url: AppURL.MODULE_ORDER_PELLOQ.LIST,
    status: orderStatus,
    keywords,
  });
  const { emitOrderRefresh } = useOrderRefresh({ callBack: pager.refresh });

  return (
    <OrderRows
      // The rows of another search begin at their top.
      key={keywords}
      // The counts and the other tabs are as old as these rows.
      pager={{ ...pager, refresh: async () => emitOrderRefresh() }}
      renderOrder={order => (
        <PelloqOrderCard order={order} isReloading={pager.refreshing} onPress={() => onOpen(order.orderNo)} />
      )}
    />
  );
}
