import { useApplicationContext } from '@pelloq/application';
import { StatusTabs, type StatusTabsProps } from '@pelloq/records/status-tabs';

type OrderStatusTabsProps = Pick<StatusTabsProps<string>, 'query' | 'tabs' | 'others' | 'renderPage'>;

/** The orders of each status. */
export function OrderStatusTabs(props: OrderStatusTabsProps) {
  const { primaryColor } = useApplicationContext();
  return <StatusTabs {...props} swipeEnabled={false} staysOpen closesUnchosen activeColor={primaryColor} />;
}
