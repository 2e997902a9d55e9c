import { useApplicationContext } from '@pelloq/application';
import { StatusTabs, type StatusTabsProps } from '@pelloq/records/status-tabs';

type OrderStatusTabsProps = Pick<StatusTabsProps<string>, 'query' | 'tabs' | 'others' | 'renderPage'>;

/** Tab bar of order statuses with a list of orders for each tab. */
export function OrderStatusTabs(props: OrderStatusTabsProps) {
  const { primaryColor } = useApplicationContext();
  return <StatusTabs {...props} swipeEnabled={false} staysOpen closesUnchosen activeColor={primaryColor} />;
}
