import { CardList } from '@pelloq/business/card-list';
import { useSkipFirst } from '@pelloq/ui-kit/state';
import { useState } from 'react';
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
  const { emitOrderRefresh } = useOrderRefresh();
  const [pulls, setPulls] = useState(0);

  // The counts and the other tabs are as old as the rows that are pulled down.
  function reloadAll() {
    setPulls(pulls + 1);
    statuses.query.refetch();
    emitOrderRefresh();
  }

  return (
    <OrderStatusTabs
      {...statuses}
      renderPage={({ value }) => (
        <PelloqOrderTabPage orderStatus={value} keywords={keywords} pulls={pulls} onPull={reloadAll} onOpen={onOpen} />
      )}
    />
  );
}

type PelloqOrderTabPageProps = PelloqOrderListProps & {
  orderStatus: string;
  /** How often one of the tabs has been pulled down. */
  pulls: number;
  onPull: () => void;
};

function PelloqOrderTabPage({ orderStatus, keywords, pulls, onPull, onOpen }: PelloqOrderTabPageProps) {
  const pager = useOrderPages<PelloqOrderRecord>({
    name: 'hovane',
    url: AppURL.MODULE_ORDER_PELLOQ.LIST,
    status: orderStatus,
    keywords,
  });
  useSkipFirst(() => void pager.renew(), [pulls]);

  return (
    <CardList
      {...pager}
      refresh={async () => onPull()}
      idOf={({ orderNo }) => orderNo}
      renderItem={({ item }) => (
        <PelloqOrderCard order={item} isReloading={pager.refreshing} onPress={() => onOpen(item.orderNo)} />
      )}
    />
  );
}
