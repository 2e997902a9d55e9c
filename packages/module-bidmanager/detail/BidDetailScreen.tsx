import { EmptyView } from '@pelloq/ui-kit/empty';
import type { BidScreenProps } from '../routes';

export function BidDetailScreen({ route }: BidScreenProps<'BidDetailScreen'>) {
  const { items = [], index = 0 } = route.params;
  return <EmptyView title={items[index]?.bizTenderCode} />;
}
