import { useOrderRefresh } from '../answer/useOrderRefresh';
import { OrderStatusTabs } from './OrderStatusTabs';
import { PelloqOrderTabPage } from './PelloqOrderTabPage';
import { usePelloqOrderTabs } from './usePelloqOrderTabs';

type PelloqOrderListProps = { keywords: string; onOpen: (orderNo: string) => void };

/** The platform's own orders. */
export function PelloqOrderList({ keywords, onOpen }: PelloqOrderListProps) {
  const statuses = usePelloqOrderTabs(keywords);
  useOrderRefresh({ callBack: statuses.query.refetch });

  return (
    <OrderStatusTabs
      {...statuses}
      renderPage={({ value }) => <PelloqOrderTabPage orderStatus={value} keywords={keywords} onOpen={onOpen} />}
    />
  );
}
