import { EmptyView } from '@pelloq/ui-kit/empty';

export const TenderSearchScreen = () => <EmptyView title="搜索标讯" />;
