import { EmptyView } from '@pelloq/ui-kit/empty';

export const BidListScreen = () => <EmptyView title="投标管理" />;
